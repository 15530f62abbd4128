import type { Publication } from '../../../core/api'
import type { FlexTessikModel } from '../../../content_engine'
import { HotsiteService } from '../../../listing'

type Build = (publication: Publication) => FlexTessikModel

const models = new Map<string | undefined, Build>([
  [
    'zemba-banner',
    (publication) => ({
      ...HotsiteService.setupBannerContent(publication),
      // The picture's name, for screen readers.
      component: { children: publication.component?.children },
    }),
  ],
  [
    'zemba-navigation',
    ({ component = {} }) => ({
      type: 'zemba-navigation',
      data: HotsiteService.setupZembaNavigation(component),
      content: {},
      tessikInfo: {},
    }),
  ],
])

/** What the renderer draws of a slot's publication: banners and navigations; nothing of other types. */
export function slotContent(publication: Publication | null | undefined) {
  const build = models.get(publication?.component?.type?.toLowerCase())
  return publication && build ? [build(publication)] : []
}
