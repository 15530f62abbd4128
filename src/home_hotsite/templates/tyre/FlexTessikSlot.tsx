import { FlexTessik, type PageContext } from '../../../content_engine'
import { HttpClientFactory, type Publication } from '../../../core/api'
import { orElse } from '../../../core/failures'
import { useLoad } from '../../../core/loading'
import { readSlug, type HotsiteScreenProps } from '../../../listing'
import { slotAddress } from './slotAddress'
import { slotContent } from './slotContent'

/** What is published in one slot of a page; nothing until it is there. */
export function FlexTessikSlot({ url, position, pageSlug, query, ...context }: FlexTessikSlotProps) {
  const { state } = useLoad('slot', () => {
    const page = pageSlug ?? readSlug(context.screenProps?.slug).url
    return loadSlot(slotAddress({ url, position, pageSlug: page, query }))
  })
  return state.status === 'ready' && <FlexTessik {...context} data={state.data} />
}
type FlexTessikSlotProps = PageContext & {
  /** Where slots are published. */
  url?: string
  position: string
  /** The path of the page; that of the screen's page where it is missing. */
  pageSlug?: string
  query?: string
  screenProps?: HotsiteScreenProps
}

const loadSlot = (address: string | undefined) =>
  orElse('FlexTessikSlot error: ', [], async () => {
    if (!address) return []
    const { data } = await HttpClientFactory.getDefaultClient(address).get<Publication | ''>('')
    return slotContent(data || null)
  })
