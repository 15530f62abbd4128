import { useEffect, useState } from 'react'
import { createRunner } from '../../core/loading'
import { logFailure } from '../../core/failures'
import { maskCep, removeCepMask } from '../../offers'
import { ask } from '../dialogs/ask'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import {
  addressFaults,
  addressToSave,
  fields,
  withStreet,
  type AddressFaults,
  type AddressField,
} from './addressForm'
import { addressAdd, addressEdit } from './addressRequests'
import { lookUpCep, type CepPlace } from './lookUpCep'
import type { PartnerAddress } from './PartnerAddress'

type Found = { cep?: string; place: CepPlace }

const masks: Partial<Record<AddressField, (typed: string) => string>> = {
  postal_code: (typed) => maskCep(removeCepMask(typed).slice(0, 8)),
  street_number: (typed) => typed.replace(/\D/g, ''),
}

/** The state of the address form, until the partner has saved the address. */
export function useAddressForm(onSave: () => void) {
  const dispatch = useGroceryDispatch()
  const initial = useGrocery(({ address }) => address.formAddressInitialValues)
  const [values, setValues] = useState(initial)
  const [left, setLeft] = useState<readonly AddressField[]>([])
  const [found, setFound] = useState<Found>()
  const [lookUps] = useState(() => createRunner((change: () => void) => change()))
  useEffect(() => lookUps.cancel, [lookUps])
  const faults = addressFaults(values)

  /** Looks up a postal code. Another postal code cancels this: the latest request wins. */
  async function fillIn(asked: PartnerAddress) {
    const { signal, write } = lookUps.begin()
    const cep = asked.postal_code
    const place = await placeAt(cep, signal)
    if (!place) return
    write(() => {
      setFound({ cep, place })
      setValues((now) => withStreet(now, asked, place))
    })
  }
  function change(field: AddressField, typed: string) {
    const text = masks[field]?.(typed) ?? typed
    const next = { ...values, [field]: text }
    setValues(next)
    if (field !== 'postal_code' || text === values.postal_code) return
    lookUps.begin()
    if (text.length === 9) void fillIn(next)
  }
  async function save() {
    setLeft(fields)
    if (Object.keys(faults).length) return
    const { postal_code } = values
    const { isCurrent, signal } = lookUps.begin()
    const known = found?.cep === postal_code && found?.place.uf ? found.place : undefined
    const place = known ?? (await placeAt(postal_code, signal))
    if (!isCurrent()) return
    if (!place) return void dispatch(ask('SWAL', unknownPlace))
    const address = addressToSave(values, place)
    if (await dispatch(address.id ? addressEdit(address) : addressAdd(address))) onSave()
  }
  const shown = faultsIn(faults, left)
  return {
    /** What a field's input needs; its fault shows once the customer has left it. */
    input: (field: AddressField) => ({
      value: values[field] ?? '',
      error: shown[field],
      onChangeText: (text: string) => change(field, text),
      onBlur: () => setLeft([...left, field]),
    }),
    isFaulty: Object.keys(shown).length > 0,
    save,
  }
}

const faultsIn = (faults: AddressFaults, fields: readonly AddressField[]): AddressFaults =>
  Object.fromEntries(fields.flatMap((field) => (faults[field] ? [[field, faults[field]]] : [])))

const unknownPlace = {
  title: 'Não foi possível consultar o CEP',
  text: 'Seu endereço ainda não foi salvo. Tente novamente em instantes.',
  okButtonText: 'Ok, entendi',
}

/** Nothing where it can't be had. */
const placeAt = (cep: string | undefined, signal: AbortSignal) =>
  lookUpCep(cep, signal).catch((failure: unknown) => {
    if (!signal.aborted) logFailure('lookUpCep error: ', failure)
    return undefined
  })
