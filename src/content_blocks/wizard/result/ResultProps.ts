import type { BlockProps, PublishedItem } from '../../../content_engine'

/** What each look of a result draws. */
export type ResultProps = {
  block: PublishedItem
  /** What the wizard itself was given. */
  page: BlockProps
  tell: (name: 'RESET' | 'CTA' | 'SHARE') => void
  onRestart: () => void
}
