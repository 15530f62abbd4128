import { Banner, ExpandableCard, IFrameUrl, MessageBar, ZembaRichText, ZembaText } from '../content_blocks'
import type { BlockLoaders } from '../content_engine'

/** The blocks of published pages, by the names under which pages and other blocks reach them. */
export const contentBlocks: BlockLoaders = {
  Banner: () => Banner,
  ExpandableCard: () => ExpandableCard,
  IFrameUrl: () => IFrameUrl,
  MessageBar: () => MessageBar,
  ZembaRichText: () => ZembaRichText,
  ZembaText: () => ZembaText,
}
