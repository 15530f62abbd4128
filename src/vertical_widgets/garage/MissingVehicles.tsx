import { Link, Loading, Text, View } from '../../design_kit'
import type { Vehicles } from './useGarage'

/** Stands where the customer's vehicles, or some of them, could not be loaded. */
export function MissingVehicles({ vehicles, onRetry = () => void vehicles.load() }: MissingProps) {
  const { garage, hasFailed, isLoading } = vehicles
  if (!hasFailed && !garage?.isIncomplete) return null
  return (
    <View style={{ alignItems: 'flex-start', marginBottom: 15 }}>
      <Text size="xs">Não foi possível carregar os veículos da sua garagem.</Text>
      {isLoading ? (
        <Loading />
      ) : (
        <Link size="xs" onPress={onRetry}>
          Tentar novamente
        </Link>
      )}
    </View>
  )
}
type MissingProps = { vehicles: Vehicles; onRetry?: () => void }
