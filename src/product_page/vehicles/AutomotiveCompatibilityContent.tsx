import { Text } from '../../design_kit'
import { useCompatibleVehicles } from './useCompatibleVehicles'

/** The vehicles that a product fits, grouped by maker. */
export const AutomotiveCompatibilityContent = ({ productId }: { productId: string }) =>
  useCompatibleVehicles(productId)?.map(({ type = '', content }, place) => (
    <Text key={place} strong={type === 'brand'} style={looks[type]}>
      {content}
    </Text>
  ))

const looks: Partial<Record<string, object>> = {
  brand: { fontSize: 16, marginTop: 10, marginBottom: 10 },
  model: { marginBottom: 2 },
}
