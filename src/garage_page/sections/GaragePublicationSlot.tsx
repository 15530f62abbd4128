import { View } from 'react-native'
import { drawPublished, homeTarget } from '../../content_engine'
import { TessikService } from '../../core/api'
import { extraParams, useOpener } from '../../core/links'
import { useLoad } from '../../core/loading'
import { useGaragePage } from '../GarageContext'

/** A picture that editors published at a place of the page; nothing takes no room. */
export function GaragePublicationSlot({ position, site }: SlotProps) {
  const { configs } = useGaragePage()
  const open = useOpener(configs)
  const { state } = useLoad('publication', () =>
    new TessikService('garage').fetchPublication(`${position}/ovrana/garagem/${site}`),
  )
  const publication = state.status === 'ready' ? state.data : undefined
  if (publication?.component?.type !== 'zemba-image') return null
  return (
    <View style={{ paddingBottom: 12 }}>
      {drawPublished(publication.component, {
        place: 'page',
        screenName: 'garage',
        publication,
        configs,
        press: (item) => open(homeTarget(item), extraParams(item)),
      })}
    </View>
  )
}
type SlotProps = {
  position: string
  /** The page for customers with vehicles, or that for everybody else. */
  site: 'home' | 'hotsite'
}
