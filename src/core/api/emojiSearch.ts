import { extrasOf } from '../config'
import { formatEmojiTag, searchContainOnlyEmoji } from './emojiTag'
import { BFFService } from './offers'
import type { ProductCellRecord } from './productCell'
import { QuessalService } from './search'

/** Finds the products that editors tagged with emoji. */
export class SearchService {
  private readonly cells: BFFService
  private readonly tags: QuessalService

  constructor(screen: string) {
    const path = `${screen}/searchService`
    this.cells = new BFFService(path)
    this.tags = new QuessalService(path)
  }

  searchContainOnlyEmoji(text: string) {
    return searchContainOnlyEmoji(text)
  }

  formatEmojiTag(text: string) {
    const { emojiTagPrefix } = extrasOf<{ emojiTagPrefix: string }>('emojiSearch')
    return formatEmojiTag(text, emojiTagPrefix || 'sl-emoji-U+')
  }

  /** The tag of an emoji text, with the number of its products and their filters. */
  async getEmojiTagInfo(text: string) {
    const tag = this.formatEmojiTag(text)
    if (!tag) return {}
    const { totalIds, aggregations } = await this.tags.fetchProductIdsByTag({ tag })
    return { totalIds, aggregations, tag }
  }

  /** Calls `onLate` with the whole page again when late products arrive. */
  async fetchProductFromEmojiSearch(
    tag: string,
    limit: number,
    offset: number,
    onLate?: (products: ProductCellRecord[]) => void,
  ) {
    const { productIdsArray = [] } = await this.tags.fetchProductIdsByTag({ tag, limit, offset })
    const products = await this.cells.fetchProductCells(productIdsArray, null, null, undefined, onLate)
    return { products, newOffset: offset + limit }
  }
}
