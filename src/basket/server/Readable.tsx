import type { ReactNode } from 'react'
import { BlockBoundary } from '../../core/failures'

/** Error boundary for a part of a server-driven screen: if it can't be drawn, only this part is missing. */
export const Readable = ({ name, described, instead, children }: ReadableProps) => (
  <BlockBoundary name={`Cesta: ${name}`} of={described} fallback={() => instead}>
    {children}
  </BlockBoundary>
)
type ReadableProps = {
  /** For the log. */
  name: string
  /** The data it is drawn from. New data makes it try again. */
  described: unknown
  /** Shown after an error. */
  instead?: ReactNode
  children: ReactNode
}
