import { View } from 'react-native'
import { drawPublished, homeTarget } from '../../../content_engine'
import { TessikService, type Publication } from '../../../core/api'
import { extrasOf } from '../../../core/config'
import { orElse } from '../../../core/failures'
import { extraParams, useOpener } from '../../../core/links'
import { inTime } from '../../../core/timing'
import { screenWidth } from '../../../platform/screenSize'

/** What editors publish to explain the offers of a screen. It comes with the offers, unless it keeps them waiting. */
export function fetchOfferHelper(screenName: string) {
  const { kelmOfferHelperPublicationPath: path = 'kelm-offer/kelm-offer-helper-' } = extrasOf<{
    kelmOfferHelperPublicationPath: string
  }>('kelm')
  return inTime<Publication | null | undefined>(
    orElse('fetchOfferHelper error', undefined, () =>
      new TessikService(screenName).fetchPublication(path + screenName),
    ),
    undefined,
    1000,
  )
}

/** Draws it as wide as the banner that it continues; nothing where there is none. */
export function OfferHelperPublication({ screenName, publication, onBanner = false }: OfferHelperProps) {
  const open = useOpener()
  if (!publication?.component) return null
  return (
    <View style={onBanner && { backgroundColor: '#73B22D' }}>
      {drawPublished(publication.component, {
        place: 'grid',
        width: screenWidth() - (onBanner ? 24 : 20),
        screenName,
        publication: {},
        press: (item) => open(homeTarget(item), extraParams(item)),
      })}
    </View>
  )
}
type OfferHelperProps = {
  screenName: string
  publication?: Publication | null
  /** Whether it stands at the foot of the green banner itself. */
  onBanner?: boolean
}
