import { exploreColors } from '../exploreColors'
import { CustomerClusterTile } from './CustomerClusterTile'
import { ProfilePage } from './ProfilePage'
import { useProfileChoice } from './useProfileChoice'

/** The swipe game's choice of profiles, from which its products are drawn. */
export function CustomerClustersPicker({ onClosePress }: { onClosePress: () => void }) {
  const choice = useProfileChoice('tinder-worlds')
  return (
    <ProfilePage
      choice={choice}
      Tile={CustomerClusterTile}
      greeting="Queremos te conhecer melhor"
      greetingSize={22}
      request="Selecione os perfis que tem mais a ver com você"
      header={{ height: 130, backgroundColor: exploreColors.darkBlue }}
      bar={{ height: 60, backgroundColor: exploreColors.blue }}
      hint={{ color: '#AAE4FA' }}
      onConfirm={() => (choice.isChanged ? choice.confirm() : onClosePress())}
      onClosePress={onClosePress}
    />
  )
}
