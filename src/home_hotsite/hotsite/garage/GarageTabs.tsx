import { createElement } from 'react'
import type { ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { findBlock } from '../../../content_engine'
import { openDeeplink } from '../../../core/links'
import { useLogin } from '../../../core/session'
import { useBlockPage } from '../blocks/useBlockPage'
import { useHotsitePage } from '../state/HotsitePage'
import { seeCompatibility } from './garageActions'

/** The customer's garage as a block of a page, with what fits the chosen vehicle. */
export function GarageTabs() {
  const page = useHotsitePage()
  const { press } = useBlockPage()
  const { customerId, token } = useLogin(({ credentials }) => credentials)
  const tabs = findBlock('AutomotiveGarageTabs')
  if (!tabs) return null
  return (
    <BrandContainer style={card}>
      {createElement(tabs, {
        credentials: { id: customerId, token },
        handlePress: press,
        onPressSeeCompatibility: (vehicle: Parameters<typeof seeCompatibility>[1]) =>
          seeCompatibility(page, vehicle),
        // The garage page is the first brand's, whichever brand runs.
        onPressGoToGarage: () => void openDeeplink('ovra://navigation/garagem'),
      })}
    </BrandContainer>
  )
}

const card: ViewStyle = { marginVertical: 12, overflow: 'hidden' }
