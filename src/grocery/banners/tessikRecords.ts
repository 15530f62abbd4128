export type Slot = {
  /** The kind of screen. */
  typeScreen: string
  /** The place on it. */
  position: string
}
/** What is published for a place. Which of the fields there are depends on its type. */
export type PublishedComponent = {
  type?: string
  mobileImage?: string
  backgroundColor?: string
  height?: number
}

/** What is published, by kind of screen and place. */
export type TessikState = Record<string, Record<string, PublishedComponent | undefined> | undefined>
