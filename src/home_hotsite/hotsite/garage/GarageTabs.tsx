import type { ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import type { PublishedPage } from '../../../content_engine'
import { useOpener } from '../../../core/links'
import { useLogin } from '../../../core/session'
import { AutomotiveGarageTabs } from '../../../vertical_widgets'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePageContext'
import { seeCompatibility } from './garageActions'

/** The customer's garage as a block of a page, with what fits the chosen vehicle. */
export function GarageTabs({ press }: Pick<PublishedPage, 'press'>) {
  const page = useHotsitePage()
  const fipeCode = useHotsiteState(({ fipeCodeFiltered }) => fipeCodeFiltered || undefined)
  const open = useOpener()
  const { customerId, token } = useLogin(({ credentials }) => credentials)
  return (
    <BrandContainer style={card}>
      <AutomotiveGarageTabs
        credentials={{ id: customerId, token }}
        fipeCode={fipeCode}
        handlePress={press}
        onPressSeeCompatibility={(vehicle) => seeCompatibility(page, vehicle)}
        // The garage page is the first brand's, whichever brand runs.
        onPressGoToGarage={() => open({ deeplink: 'ovra://navigation/garagem' })}
      />
    </BrandContainer>
  )
}

const card: ViewStyle = { marginVertical: 12, overflow: 'hidden' }
