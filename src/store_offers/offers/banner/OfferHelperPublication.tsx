import { View } from 'react-native'
import { drawPublished, homeTarget } from '../../../content_engine'
import { TessikService, type Publication } from '../../../core/api'
import { extrasOf } from '../../../core/config'
import { orElse } from '../../../core/failures'
import { extraParams, useOpener } from '../../../core/links'
import { useLoad } from '../../../core/loading'
import { inTime } from '../../../core/timing'
import { screenWidth } from '../../../platform/screenSize'

function fetchHelper(screenName: string) {
  const { kelmOfferHelperPublicationPath: path = 'kelm-offer/kelm-offer-helper-' } = extrasOf<{
    kelmOfferHelperPublicationPath: string
  }>('kelm')
  return new TessikService(screenName).fetchPublication(path + screenName)
}

/**
 * Starts to load what editors publish to explain the offers of a screen. The returned function waits for it up to a
 * second, so that it can show together with the offers; it gives nothing where that takes longer.
 */
export function askHelper(screenName: string) {
  const asked = orElse('fetchOfferHelper error', null, () => fetchHelper(screenName))
  return () => inTime<Publication | null | undefined>(asked, undefined, 1000)
}

/** Draws that explanation, as wide as the banner above it. If it was too late for the offers, it is loaded again. */
export function OfferHelperPublication({ screenName, inTime: known, onBanner = false }: OfferHelperProps) {
  const { state } = useLoad(screenName, async () => (known === undefined ? fetchHelper(screenName) : known))
  const publication = known ?? (state.status === 'ready' ? state.data : null)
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
  /** What `askHelper` gave; missing where it was late. */
  inTime?: Publication | null
  /** Whether it stands at the foot of the green banner itself. */
  onBanner?: boolean
}
