import type { ComponentType, ReactElement } from 'react'
import type { ComponentData } from '../../core/api'
import type { FlexTessikModel } from '../../listing'
import type { BlockConfigs, BlockProps } from '../BlockProps'
import { blockProps, type Place, type PublishedPage } from './PublishedPage'

type Look<Fields, Page = PublishedPage> = (fields: Fields, page: Page) => ReactElement | null

/** A published type as its block knows it: how it reads what editors filled in, and how it looks. */
type Description<Fields, Content> = {
  /**
   * Reads the fields that the block shows; undefined when they are missing, and then nothing is drawn. Without `read`
   * the block gets the component itself.
   */
  read?: (component: ComponentData) => Fields | undefined
  /** How it looks in all places that show blocks of any kind. */
  look?: Look<Fields>
  /** The places where it looks different; null keeps it out of a place. */
  looks?: Partial<Record<Place, Look<Fields> | null>>
  /** What the home page prepares of it. */
  home?: HomePart<Content>
}

/** What the home loads before it shows such a block, and caches on the device for the next start. */
type HomePart<Content> = {
  /**
   * Loads what the block shows; without content nothing is drawn. Where this is absent, the home itself prepares the
   * block.
   */
  load?: (
    component: ComponentData,
    configs: BlockConfigs,
  ) => Content | undefined | Promise<Content | undefined>
  /** Whether the component is cached as well. */
  keepsComponent?: boolean
  look: Look<Content, HomePage>
}

export type HomePage = PublishedPage & {
  /** What the home has prepared. */
  model: FlexTessikModel
  /** Whether the block opens the page. */
  isFirst: boolean
}

export type PublishedType = {
  draw: (component: ComponentData, page: PublishedPage) => ReactElement | null
  home?: Omit<HomePart<unknown>, 'look'> & { draw: (page: HomePage) => ReactElement | null }
}

/**
 * Where a place takes its look from when the type has none for it. Strips and product pages only show types made for
 * them.
 */
const likeness: Record<Place, Place | 'usual' | 'nothing'> = {
  home: 'usual',
  page: 'usual',
  section: 'page',
  grid: 'usual',
  navigation: 'grid',
  tab: 'usual',
  innerTab: 'tab',
  strip: 'nothing',
  product: 'nothing',
}

/** Defines a published type: `read` gives its fields their type, and `load` does so for what the home caches. */
export function publishedType<Fields = ComponentData, Content = unknown>(
  description: Description<Fields, Content>,
): PublishedType {
  const { read, look, looks = {}, home } = description
  function lookAt(place: Place): Look<Fields> | null | undefined {
    if (looks[place] !== undefined) return looks[place]
    const like = likeness[place]
    if (like === 'usual') return look
    return like === 'nothing' ? null : lookAt(like)
  }
  return {
    draw(component, page) {
      const drawn = lookAt(page.place)
      const fields = drawn && (read ? read(component) : (component as Fields))
      return fields ? drawn(fields, page) : null
    },
    home: home && { ...home, draw: (page) => home.look(page.model.content.children as Content, page) },
  }
}

/** The type of a block that takes the component as it was published, with one look for all places but those named. */
export const plainType = (
  Block: ComponentType<BlockProps>,
  looks?: Partial<Record<Place, Look<ComponentData>>>,
) => publishedType({ look: (_component, page) => <Block {...blockProps(page)} />, looks })
