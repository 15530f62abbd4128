/*
 * Keeps the game in state, derives the current step from it and offers the moves that change it.
 * `keep` writes values to the storage first and then merges them into the state, which brings up
 * the next step. `startDeck` fetches the products and saves them through `keep`, while `deck`
 * covers the derived step with a spinner or a failure.
 */
import { useState } from 'react'
import { orElse } from '../../core/failures'
import { useFocus } from '../../core/navigation'
import { fetchTinderProducts } from './fetchTinderProducts'
import { TinderStorage, type TinderData } from '../swipe_game/TinderStorage'
import { fetchCustomerClusters } from '../profiles/profileActions'
import { useExplore, useExploreDispatch } from '../store/exploreStore'
import { dayOf, stepOf } from './dailyGame'

/** A customer's game of the day. Each step is saved on the device before it shows. */
export function useDailyGame(first: TinderData) {
  const dispatch = useExploreDispatch()
  const session = useExplore((state) => state.session)
  const hasCategories = useExplore(({ customer }) => customer.randomCategories.length > 0)
  const [game, setGame] = useState(first)
  const [deck, setDeck] = useState<'loading' | 'failed'>()
  const [today, setToday] = useState(() => dayOf(Date.now()))
  // A screen left open overnight learns of the new day when it gets focus, and an old game then
  // goes back to the cards.
  useFocus(() => setToday(dayOf(Date.now())))

  async function keep(values: Partial<TinderData>, pause = 0) {
    await orElse('setTinderData error', undefined, () => TinderStorage.setTinderData(session, values))
    if (pause) await new Promise((resolve) => setTimeout(resolve, pause))
    // Merges into the newest state, so values from another `keep` during the wait aren't lost.
    setGame((now) => ({ ...now, ...values }))
  }
  async function startDeck() {
    setDeck('loading')
    // The fetch below reads the categories from the store itself, so it sees the ones loaded here.
    if (!hasCategories) await dispatch(fetchCustomerClusters(true))
    const finds = await dispatch(fetchTinderProducts(game.numberSorted ?? 0))
    if (!finds.success) return setDeck('failed')
    const { products } = finds
    // Taken after the fetch, so a deck that arrives past midnight belongs to the new day.
    const date = dayOf(Date.now())
    await keep({
      isStarted: true,
      date,
      products,
      likedProductsIndexes: [],
      productIndex: products.length - 1,
      isTinderCompleted: false,
    })
    // Without this, a deck fetched past midnight would differ from the old `today` and send the
    // customer back to the cards.
    setToday(date)
    // Comes last, so the spinner stays until the game is saved and the congratulations don't flash
    // up again.
    setDeck(undefined)
  }
  return {
    game,
    step: deck ?? stepOf(game, today),
    keep,
    /** The best card says how many products the day brings. */
    finishCards: (numberSorted: number) =>
      keep({ isSorted: true, isStarted: false, date: null, products: [], numberSorted }),
    startDeck,
  }
}
