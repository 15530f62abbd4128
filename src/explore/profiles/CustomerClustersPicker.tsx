import { exploreColors } from '../exploreColors'
import { useGame } from '../swipe_game/games'
import { CustomerClusterTile } from './CustomerClusterTile'
import { ProfilePage } from './ProfilePage'
import { useProfileChoice } from './useProfileChoice'

/** The choice of profiles for the swipe game. */
export function CustomerClustersPicker({ onClosePress }: { onClosePress: () => void }) {
  const game = useGame()
  const choice = useProfileChoice(game.flow)
  return (
    <ProfilePage
      choice={choice}
      Tile={CustomerClusterTile}
      greeting="Queremos te conhecer melhor"
      greetingSize={22}
      request={game.request}
      confirm={game.confirm}
      hint={game.hint}
      header={{ height: 130, backgroundColor: exploreColors.darkBlue }}
      bar={{ height: 60, backgroundColor: exploreColors.blue }}
      hintStyle={{ color: '#AAE4FA' }}
      onConfirm={() => void choice.confirmChange(onClosePress)}
      onClosePress={onClosePress}
    />
  )
}
