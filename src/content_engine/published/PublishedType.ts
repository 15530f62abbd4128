import type { ReactElement } from 'react'
import type { ComponentData, Publication } from '../../core/api'
import type { BlockConfigs, PublishedItem } from '../BlockProps'

/** Where a published block may stand. A card on a page is a section; a strip is the row of a carousel. */
export type Place = 'home' | 'page' | 'section' | 'grid' | 'tab' | 'strip' | 'product'

/** What whoever draws published blocks hands to each of them. */
export type PublishedPage = {
  place: Place
  /** The name under which requests and analytics know the screen. */
  screenName: string
  configs?: BlockConfigs
  /** The slot that the block, or what surrounds it, was published in. */
  publication: Publication
  /** Opens what was pressed. */
  press: (item: PublishedItem) => void
  /** The part of the shop that analytics name. */
  department?: string
  /** The seller whose page this is. */
  sellerId?: string
  /** "black" selects the dark looks. */
  theme?: string
  hotsiteType?: string
  preferredPaymentOption?: string
  /** The room that the block has, where that isn't the whole screen. */
  width?: number
}

type Look<Fields> = (fields: Fields, page: PublishedPage) => ReactElement | null

/** A published type as its block knows it: how it reads what editors filled in, and how it looks. */
type Description<Fields> = {
  /** The fields of a component; none where it lacks what the block shows, which then draws nothing. */
  read: (component: ComponentData) => Fields | undefined
  /** How it looks wherever nothing else is said. */
  look?: Look<Fields>
  /** The places where it looks different; none keeps it out of a place. */
  looks?: Partial<Record<Place, Look<Fields> | null>>
}

export type PublishedType = {
  draw: (component: ComponentData, page: PublishedPage) => ReactElement | null
}

/** Describes a published type; its fields are typed from `read` on. */
export function publishedType<Fields>({ read, look, looks = {} }: Description<Fields>): PublishedType {
  return {
    draw(component, page) {
      const drawn = looks[page.place] === undefined ? look : looks[page.place]
      const fields = drawn && read(component)
      return fields ? drawn(fields, page) : null
    },
  }
}
