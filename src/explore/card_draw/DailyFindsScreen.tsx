/*
 * Loads a customer's saved game and shows the view that belongs to its current step. The outer
 * component waits for the storage and passes the data on as a starting value. The inner one takes
 * the step from `useDailyGame` and gives the views callbacks that move the game on, so a view
 * never picks its successor itself.
 */
import { LoadingSpinner } from '../../brand_views'
import { useLoad } from '../../core/loading'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { TinderStorage, type TinderData } from '../swipe_game/TinderStorage'
import { exploreNavigation } from '../navigation/exploreNavigation'
import achados_do_dia_grande from '../pictures/achados_do_dia_grande.png'
import { useExplore } from '../store/exploreStore'
import { CardSelector } from './CardSelector'
import { Congrats } from './Congrats'
import { DailyFindsOnboarding } from './DailyFindsOnboarding'
import { LikedTodayList } from './LikedTodayList'
import { ProductSelector } from './ProductSelector'
import { useDailyGame } from './useDailyGame'

/** A game for each day: the best of three cards says how many bargains there are to judge. */
export function DailyFindsScreen() {
  const session = useExplore((state) => state.session)
  // The string serves as load key and as React key. Another customer or site page thus mounts a
  // fresh `Game`; without the key, the state inside `useDailyGame` would go on with the former
  // owner's data, as it reads `first` only once.
  const owner = `${session.customerId}:${session.sitePage}`
  const { state } = useLoad(owner, () => TinderStorage.getTinderData(session))
  return state.status === 'ready' ? <Game key={owner} first={state.data} /> : <LoadingSpinner />
}

function Game({ first }: { first: TinderData }) {
  const { game, step, keep, finishCards, startDeck } = useDailyGame(first)
  switch (step) {
    case 'loading':
      return <LoadingSpinner />
    case 'failed':
      // A failed fetch has saved nothing, so the retry can simply run the whole start again.
      return <ConnectionFailureView onRetry={() => void startDeck()} />
    case 'explanation':
      return <DailyFindsOnboarding onComplete={() => void keep({ skipOnboarding: true })} />
    case 'cards':
      return <CardSelector onComplete={(best) => void finishCards(best)} />
    case 'congratulations':
      return <Congrats productCount={game.numberSorted} onComplete={() => void startDeck()} />
    case 'deck':
      return <ProductSelector game={game} onKeep={keep} />
    case 'liked':
      return <LikedTodayList game={game} />
    case 'nothingLiked':
      // Reuses the failure view with other words: here its button leaves for another tab instead
      // of retrying.
      return (
        <ConnectionFailureView
          image={achados_do_dia_grande}
          title="Você não curtiu nenhum produto hoje"
          message='Volte amanhã e veja novos produtos que vamos separar em "Achados do dia"'
          retryText="Explorar produtos"
          onRetry={() => exploreNavigation.navigate('Tab1Navigation')}
        />
      )
  }
}
