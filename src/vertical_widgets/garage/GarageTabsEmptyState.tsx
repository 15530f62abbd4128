import type { ViewStyle } from 'react-native'
import { Link, Text, View } from '../../design_kit'
import type { VehicleChoice } from '../vehicles/vehicle'
import { CarSelectComponent } from './CarSelectComponent'
import { GarageSymbol } from './GarageSymbol'
import { MissingVehicles } from './MissingVehicles'
import type { Vehicles } from './useGarage'

/** Asks for a vehicle, so that the block can show what fits it. */
export const GarageTabsEmptyState = ({ vehicles, onLogin, onSubmit, onBack }: EmptyStateProps) => (
  <View style={box}>
    <View inline style={heading}>
      <GarageSymbol size={35} />
      <Text strong size="xl" color="dark">
        garagem
      </Text>
    </View>
    <MissingVehicles vehicles={vehicles} />
    {onLogin && (
      <Text size="xs" style={{ marginBottom: 10 }}>
        já possui veículos salvos? <Link onPress={onLogin}>Faça o login</Link>
      </Text>
    )}
    <CarSelectComponent buttonText="exibir peças compatíveis" onSubmit={onSubmit} />
    {onBack && (
      <Link size="xs" textAlign="center" style={{ paddingVertical: 15 }} onPress={onBack}>
        voltar
      </Link>
    )}
  </View>
)
type EmptyStateProps = {
  vehicles: Vehicles
  onLogin?: () => Promise<unknown>
  onSubmit: (choice: VehicleChoice) => Promise<boolean>
  /** Shows again what was there before. */
  onBack?: () => void
}

const box: ViewStyle = { padding: 12 }
const heading: ViewStyle = { alignItems: 'center', columnGap: 10, marginBottom: 10 }
