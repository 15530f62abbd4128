import { Text } from '../../design_kit'
import type { Store } from '../store/entities/storeRecord'

/** A store's name and address. */
export const StorePlace = ({ store: { name, address = {} } }: { store: Store }) => (
  <>
    <Text strong>{name}</Text>
    <Text size="xs">
      {[address.address, address.number, address.neighborhood].filter(Boolean).join(', ')}
    </Text>
    <Text size="xs">
      {[address.city, address.state, address.zipCode && `CEP: ${address.zipCode}`]
        .filter(Boolean)
        .join(' - ')}
    </Text>
  </>
)
