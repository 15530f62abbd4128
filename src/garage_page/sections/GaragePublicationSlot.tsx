import { View } from 'react-native'
import { drawPublished, homeTarget, type PublishedItem } from '../../content_engine'
import { TessikService } from '../../core/api'
import { extraParams, useOpener, type Target } from '../../core/links'
import { useLoad } from '../../core/loading'
import { useGaragePage } from '../GarageContext'
import { withOnePicture } from './withOnePicture'

/** A picture that editors published at a place of the page; without one the place takes no room. */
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
      {drawPublished(withOnePicture(publication.component), {
        place: 'page',
        screenName: 'garage',
        publication,
        configs,
        press: (item) => open(pictureTarget(item), extraParams(item)),
      })}
    </View>
  )
}

/** Editors name a page of the store, with or without a "/" before it, or a whole address, which opens as it is. */
function pictureTarget(item: PublishedItem): Target | undefined {
  const { link } = homeTarget(item) ?? {}
  if (!link) return undefined
  return /^[a-z][a-z\d+.-]*:/i.test(link) ? { deeplink: link } : { link: link.replace(/^\/+/, '') }
}

type SlotProps = {
  position: string
  /** The page for customers with vehicles, or that for everybody else. */
  site: 'home' | 'hotsite'
}
