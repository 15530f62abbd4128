/*
 * Looks for the saved address that has the current postal code and shows its street, or a dash if
 * there is none. The link opens "modal-address", and its label depends on whether a street was
 * found.
 */
import { Text } from '../../design_kit'
import { maskCep, removeCepMask } from '../../offers'
import { showModal } from '../store/page/modal'
import { useCep } from '../store/pageHooks'
import type { SavedAddress } from '../store/session/customer'
import { usePageDispatch } from '../store/usePageState'
import { ArrowLinkRow } from '../shared/ArrowLinkRow'
import { BrandLabel } from '../shared/BrandLabel'

/** The customer's address at the current postal code, with a link to choose another one. */
export function DeliveryAddress({ addresses }: { addresses: readonly SavedAddress[] }) {
  const dispatch = usePageDispatch()
  const cep = useCep() ?? ''
  // Both codes lose their mask first, so the way they are written doesn't matter. If several
  // addresses share the code, the first one is shown.
  const shown = addresses.find(({ zipCode }) => removeCepMask(zipCode) === removeCepMask(cep))
  const street = shown?.address && streetOf(shown)
  return (
    <>
      <Text>Frete para: {street ? <Text strong>{street}</Text> : '-'}</Text>
      <Text spacingTop="xxs">
        CEP: <Text strong>{maskCep(removeCepMask(cep))}</Text>
      </Text>
      <ArrowLinkRow
        separator={false}
        spacing={null}
        spacingTop="sm"
        onPress={() => dispatch(showModal('modal-address'))}
      >
        <BrandLabel>{street ? 'Escolher outro endereço' : 'Escolher meus endereços'}</BrandLabel>
      </ArrowLinkRow>
    </>
  )
}

/**
 * Commas join the street parts, dashes the rest: "Rua A", "10", "Centro", "Campinas" and "SP" give
 * "Rua A, 10, Centro - Campinas - SP".
 */
const streetOf = ({ address, number, neighborhood, city, state }: SavedAddress) =>
  [[address, number, neighborhood].filter(Boolean).join(', '), city, state].filter(Boolean).join(' - ')
