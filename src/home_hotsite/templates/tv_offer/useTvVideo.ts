import { useVideoServer } from '../../../content_blocks'
import { publishedIn, TessikService } from '../../../core/api'
import { orElse } from '../../../core/failures'
import { cleanVideoId, getVideoParams } from '../../../core/links'
import { useLoad } from '../../../core/loading'

/** The video of the page: the link's, else the published one, else that of the settings; none until it is known. */
export function useTvVideo(asked: string | undefined, ofScreen: string | undefined) {
  const { liveVideoId } = useVideoServer()
  const { state } = useLoad('video', async () => asked || (await loadPublishedVideo()))
  if (asked) return asked
  if (state.status === 'loading') return undefined
  return (state.status === 'ready' && state.data) || ofScreen || liveVideoId
}

const loadPublishedVideo = () =>
  orElse('erro ao obter id de video do tessik: ', undefined, async () => {
    const publications = await new TessikService('hotsite').fetchTvOfferPublications()
    const published = publishedIn(publications, 'offerstv1')?.component?.children?.[0]?.videoURL
    return cleanVideoId(getVideoParams(published as string | undefined)?.videoId)
  })
