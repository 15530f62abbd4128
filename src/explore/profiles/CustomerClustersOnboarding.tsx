import { useWindowDimensions } from 'react-native'
import { BrandManager } from '../../core/brand'
import { CustomerClusterCell } from './CustomerClusterCell'
import { ProfilePage } from './ProfilePage'
import { useProfileChoice } from './useProfileChoice'

/** The choice of profiles for the list feed. */
export function CustomerClustersOnboarding({ onClosePress }: { onClosePress?: () => void }) {
  const choice = useProfileChoice('product-feed')
  const { height } = useWindowDimensions()
  const backgroundColor = BrandManager.colors.primary
  return (
    <ProfilePage
      choice={choice}
      Tile={CustomerClusterCell}
      greeting="Queremos te conhecer melhor."
      greetingSize={18}
      request="Selecione os perfis que tem mais a ver com você."
      header={{ height: Math.max(90, height * 0.15), backgroundColor }}
      bar={{ height: height / 10, backgroundColor }}
      hintStyle={{ fontSize: 15 }}
      onConfirm={choice.confirm}
      onClosePress={onClosePress}
    />
  )
}
