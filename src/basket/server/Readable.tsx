import { useEffect, useState, type ReactNode } from 'react'
import { BlockBoundary, type BlockFallback } from '../../core/failures'

/** A part of a screen that may not be drawn as it is described: it alone stays away, until it is described anew. */
export function Readable({ name, described, instead, children }: ReadableProps) {
  const renderRest: BlockFallback = (retry) => (
    <Unreadable described={described} retry={retry}>
      {instead}
    </Unreadable>
  )
  return (
    <BlockBoundary name={`Cesta: ${name}`} fallback={renderRest}>
      {children}
    </BlockBoundary>
  )
}
type ReadableProps = {
  /** For the log. */
  name: string
  /** What it is drawn from. */
  described: unknown
  /** Takes its place meanwhile. */
  instead?: ReactNode
  children: ReactNode
}

function Unreadable({ described, retry, children }: UnreadableProps) {
  const [broken] = useState(described)
  useEffect(() => {
    if (described !== broken) retry()
  }, [described, broken, retry])
  return children
}
type UnreadableProps = { described: unknown; retry: () => void; children?: ReactNode }
