import { copyText } from '../../platform/clipboard'
import { basketStore } from '../store/basketStore'

/** Typed as a postal code, it copies the basket's state for whoever looks for a fault. */
const debugCep = '58469705'
export const isKonamiCodeInput = (cep: string) => cep === debugCep

/** Never leave the phone. The dialog's view is no data. */
const left = new Set(['token', 'customertoken', 'access-token', 'securitycode', 'component'])

export const saveKonamiCode = () =>
  copyText(
    JSON.stringify(basketStore.getState(), (name, value: unknown) =>
      left.has(name.toLowerCase()) ? undefined : value,
    ),
  )
