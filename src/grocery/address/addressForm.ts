import { removeEmptyAttributes } from '../../core/formats'
import type { CepPlace } from './lookUpCep'
import type { PartnerAddress } from './PartnerAddress'

/** The form's fields, in their order. */
export const fields = [
  'postal_code',
  'street_name',
  'zone',
  'street_number',
  'additional_info',
  'name',
] as const
export type AddressField = (typeof fields)[number]
export type AddressFaults = Partial<Record<AddressField, string>>

const required = 'campo obrigatório'

/** What is still wrong with an address, by field. The partner may have kept one in which something is missing. */
export function addressFaults(address: { [Field in AddressField]?: string | null }): AddressFaults {
  const { postal_code, street_name, zone, street_number } = address
  const text = (value: string | null | undefined, least: number, message: string) => {
    if (!value?.trim()) return required
    return value.length < least ? message : undefined
  }
  const faults = {
    postal_code: text(postal_code, 8, 'informe um CEP válido'),
    street_name: text(street_name, 3, 'informe uma rua válida'),
    zone: text(zone, 3, 'informe um bairro válido'),
    street_number: /^\s*\d+\s*$/.test(street_number ?? '') ? undefined : required,
  }
  return removeEmptyAttributes(faults)
}

/** The address as the partner takes it: what was typed, with the city of its postal code. */
export const addressToSave = (typed: PartnerAddress, { city, localidade, uf }: CepPlace): PartnerAddress =>
  removeEmptyAttributes({ ...typed, city_id: city?.id, city_name: localidade, state_id: uf })

/** Fills in the street of a postal code, except where the customer has typed something since the look-up began. */
export const withStreet = (now: PartnerAddress, asked: PartnerAddress, place: CepPlace): PartnerAddress => ({
  ...now,
  street_name: now.street_name === asked.street_name ? (place.logradouro ?? '') : now.street_name,
  zone: now.zone === asked.zone ? (place.bairro ?? '') : now.zone,
})
