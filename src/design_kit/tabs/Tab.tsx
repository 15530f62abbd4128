import type { ReactNode } from 'react'
import { View, type ViewProps } from '../primitives/View'

/** A pane of `Tabs`, which reads the pane's heading from it. */
export function Tab(props: TabProps) {
  return <View {...props} />
}
export type TabProps = ViewProps & TabHeadingProps & { onPress?: () => void; children?: ReactNode }

export type TabHeadingProps = {
  heading?: ReactNode
  icon?: string
  /** The addresses of a picture above the heading, and of the one that takes its place while the tab is open. */
  image?: string
  imageActive?: string
  /** The picture that a numbered heading stands on. */
  backgroundImage?: string
  /** False hides the heading's text. */
  numbered?: boolean
}
