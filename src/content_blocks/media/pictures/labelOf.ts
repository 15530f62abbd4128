import type { PublishedItem } from '../../../content_engine'

/** What a screen reader says of a published picture. */
export const labelOf = ({ alternateText, title }: PublishedItem) =>
  typeof alternateText === 'string' ? alternateText : title
