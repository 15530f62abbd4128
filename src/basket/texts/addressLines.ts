/*
 * Joins address parts into lines for display and formats postal codes.
 */
import { maskCep, removeCepMask } from '../../offers'
import type { CustomerAddress, StoreAddress } from '../store/records'

/**
 * Missing or empty parts go together with their separator, but a house number of 0 stays, which a
 * plain truth test would drop.
 */
const known = (parts: (string | number | undefined)[], between: string) =>
  parts.filter((part) => part || part === 0).join(between)

/** "Rua Augusta, 10 apto 2". The space after the number stays even if nothing follows. */
export const createAddress = ({ address, number, additionalInfo }: Partial<CustomerAddress>) =>
  `${known([address, number], ', ')} ${additionalInfo ?? ''}`

export const createStoreAddress = (store: StoreAddress) =>
  known([createStoreAddressWithoutNeighborhood(store), store.neighborhood], ' - ')

export const createStoreAddressWithoutNeighborhood = ({ address, number }: StoreAddress) =>
  known([address, number], ', ')

/**
 * Removing the mask first lets codes with and without a dash give the same result.
 */
export const formatCepWithDash = (cep: string | number) => maskCep(removeCepMask(cep))
export const formatCepToNumbers = (cep: string) => removeCepMask(cep).slice(0, 8)
