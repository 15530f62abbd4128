/*
 * Provides the building blocks of published pages: page wraps blocks as publications under the
 * names of their slots, and banner and productItem make the items inside them. Ids are derived
 * from the page, the slot and the position, so the same input gives the same ids.
 */
import type { Product } from '../catalogue/products'
import { noShapes } from '../pictures/drawBanner'

type Block = { _id: string; type: string; children?: Item[]; [field: string]: unknown }
export type Item = { _id?: string; type?: string; [field: string]: unknown }
export type Publication = {
  _id: string
  name: string
  position: string
  type: string
  crmkey?: string
  component: Block
}

/** A page, with its blocks by the names of their slots. */
export function page(name: string, blocks: Record<string, Omit<Block, '_id'> & { type: string }>) {
  const publications = Object.entries(blocks).map(([position, block]): [string, Publication] => {
    const _id = `${name}-${position}`
    const component = { ...block, _id, children: (block.children as Item[] | undefined)?.map(withId(_id)) }
    return [
      position,
      { _id, name: `${name} ${position}`, position, type: 'app', crmkey: `crm-${position}`, component },
    ]
  })
  return Object.fromEntries(publications)
}
/**
 * Positions count from 1, so the first item in a page's slot gets an id such as
 * cartao-contenttop1-1. The item is spread last, which lets an _id of its own replace the derived
 * one.
 */
export const withId = (parent: string) => (item: Item, index: number) => ({
  _id: `${parent}-${index + 1}`,
  ...item,
})

type Size = [width: number, height: number]

/** The address of an editor's banner: texts on a colour, beside a few products. */
export function banner(
  origin: string,
  colour: string,
  shapes: string[],
  title: string,
  text: string,
  size: Size,
) {
  // Title and text are separate parts of the path. Encoding each before joining keeps a slash or
  // question mark in a text from breaking the address.
  const words = [title, text].map(encodeURIComponent).join('/')
  const address = `${origin}/pictures/banner/${size.join('x')}/${colour}/${shapes.join('+') || noShapes}/${words}.svg`
  const [width, height] = size
  return { alternateText: title.trim() || undefined, big: address, meta: { big: { width, height } } }
}

export const productItem = ({ id }: Product): Item => ({ type: 'zemba-product', productId: id })
