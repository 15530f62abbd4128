import type { ReactNode } from 'react'
import { BlockBoundary } from '../../core/failures'

/** A part of a screen that may not be drawn as it is described: it alone stays away, until it is described anew. */
export const Readable = ({ name, described, instead, children }: ReadableProps) => (
  <BlockBoundary name={`Cesta: ${name}`} of={described} fallback={() => instead}>
    {children}
  </BlockBoundary>
)
type ReadableProps = {
  /** For the log. */
  name: string
  /** What it is drawn from. */
  described: unknown
  /** Takes its place meanwhile. */
  instead?: ReactNode
  children: ReactNode
}
