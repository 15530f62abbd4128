import { copyText } from '../../platform/clipboard'
import { basketStore } from '../store/basketStore'

/** Typing this postal code copies the basket's state to the clipboard, for debugging. */
const debugCep = '58469705'
export const isKonamiCodeInput = (cep: string) => cep === debugCep

/** Left out of the copy: secrets, and the dialog's component, which is no data. */
const left = new Set(['token', 'customertoken', 'access-token', 'securitycode', 'component'])

export const saveKonamiCode = () =>
  copyText(
    JSON.stringify(basketStore.getState(), (name, value: unknown) =>
      left.has(name.toLowerCase()) ? undefined : value,
    ),
  )
