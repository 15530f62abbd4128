import { createElement } from 'react'
import { BrandManager } from '../../core/brand'
import type { BlockProps } from '../BlockProps'
import { findBlock } from '../ContentKit'
import { BlockBoundary } from './BlockBoundary'
import { blockOfType } from './blockOfType'

/** The block of a published component; a type that the engine doesn't know may be a plug-in of the brand. */
export function Factory(props: BlockProps & { [input: string]: unknown }) {
  const { _id, type } = props.componentData ?? {}
  const name = String(type).toLowerCase()
  const known = blockOfType(name)
  const Block = known ? findBlock(known) : BrandManager.hasPlugin(name) && BrandManager.getPlugin(name)
  if (!Block) return null
  return (
    <BlockBoundary key={_id} name={name}>
      {createElement(Block, props)}
    </BlockBoundary>
  )
}
