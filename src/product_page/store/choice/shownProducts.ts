/*
 * Derives what the page shows now from the store's state: every product's choice, the ids of the
 * chosen offers, and the page, product and location of the current route. `followProducts` returns
 * a function with a memory. Each call first gets the choices, because the entities and the
 * location are built from them. The memory holds one result per part, so a returned function suits
 * one sequence of states, and alternating between two stores would recompute on each call.
 */
import type { StateFromReducersMapObject } from '@reduxjs/toolkit'
import type { Variations } from '../../../offers'
import { locationOf } from '../../product/location'
import type { PageRecord } from '../../product/formatPage'
import type { ProductRecord } from '../../product/formatProduct'
import type { PageLocation } from '../../product/visit'
import { byId, type ById } from '../calls/follow'
import { currentRoute, type Route } from '../navigation'
import type { pageSlices, sharedSlices } from '../slices'
import { followChoices, productOf, type ProductChoice } from './productChoice'

type Given = StateFromReducersMapObject<typeof sharedSlices> & StateFromReducersMapObject<typeof pageSlices>

/** State derived from a page's screens: the choice of each product, and the product of the current screen. */
export type ShownProducts = {
  readonly entities: Given['entities'] & {
    readonly selectedVars: ById<Variations>
    /**
     * Holds offer ids, not offer records. The keys are those of `choices`.
     */
    readonly mainOffer: ById<string>
    readonly pickUpStoreMainOffer: ById<string>
  }
  readonly choices: ReadonlyMap<string, ProductChoice>
  readonly page?: PageRecord
  readonly product?: ProductRecord
  /** The current screen's location. Its query includes those of earlier screens about the same product. */
  readonly location: PageLocation
}

/** Computes the derived state of a page. Unchanged parts stay the same object. */
export function followProducts() {
  const choicesOf = followChoices()
  // A new object for either argument rebuilds all three maps, so both must keep their identity
  // while nothing changes.
  const entitiesOf = remember((entities: Given['entities'], choices: ShownProducts['choices']) => ({
    ...entities,
    selectedVars: pick(choices, ({ selectedVars }) => selectedVars),
    mainOffer: pick(choices, ({ mainOffer }) => mainOffer?.id),
    pickUpStoreMainOffer: pick(choices, ({ pickUpStoreMainOffer }) => pickUpStoreMainOffer?.id),
  }))
  // With a choice, its query replaces the one that `locationOf` returned; the two aren't merged.
  const placeOf = remember((route: Route, configuration: Given['configuration'], choice?: ProductChoice) => {
    const place = locationOf(route, configuration)
    return choice ? { ...place, query: choice.query } : place
  })

  // The outer object is new on each call, even if its parts are not, so compare the parts and not
  // the whole.
  return (state: Given): ShownProducts => {
    const { pages, products } = state.entities
    const front = currentRoute(state.nav)
    const id = (front && productOf(front.params)) ?? ''
    const choices = choicesOf(state)
    return {
      choices,
      entities: entitiesOf(state.entities, choices),
      page: pages[`product/${id}`] ?? pages[`review/${id}`],
      product: products[id],
      location: front ? placeOf(front, state.configuration, choices.get(id)) : {},
    }
  }
}

/**
 * A choice without a value still passes its id to `byId`, with undefined.
 */
const pick = <Value>(
  choices: ShownProducts['choices'],
  value: (choice: ProductChoice) => Value | undefined,
) => byId<Value>(Object.fromEntries([...choices].map(([id, choice]) => [id, value(choice)])))

/** Keeps the last result until an argument changes. */
function remember<Arguments extends readonly unknown[], Result>(compute: (...given: Arguments) => Result) {
  let last: { given: Arguments; result: Result } | undefined
  return (...given: Arguments): Result => {
    // Compares by identity and over the new arguments only. Calls must therefore pass equally
    // many: after (a, b, c), a call with (a, b) would get the result for c.
    if (!last || given.some((one, place) => one !== last?.given[place]))
      last = { given, result: compute(...given) }
    return last.result
  }
}
