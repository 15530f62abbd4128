import { View } from 'react-native'
import { drawPublished, homeTarget } from '../../../content_engine'
import { TessikService } from '../../../core/api'
import { extrasOf } from '../../../core/config'
import { extraParams, useOpener } from '../../../core/links'
import { useLoad } from '../../../core/loading'
import { screenWidth } from '../../../platform/screenSize'

/** What editors publish to explain the offers, as wide as the banner that it continues; nothing where there is none. */
export function OfferHelperPublication({ screenName, onBanner = false }: OfferHelperProps) {
  const open = useOpener()
  const { state } = useLoad(screenName, async () => {
    const { kelmOfferHelperPublicationPath: path = 'kelm-offer/kelm-offer-helper-' } = extrasOf<{
      kelmOfferHelperPublicationPath: string
    }>('kelm')
    return new TessikService(screenName).fetchPublication(path + screenName)
  })
  const publication = state.status === 'ready' ? state.data : null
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
  /** Whether it stands at the foot of the green banner itself. */
  onBanner?: boolean
}
