import { showNotice } from '../../platform/toast'
import { isBffEnable } from '../config/flags'
import { quotedAction } from '../services/addressFreights'
import { basketLoads } from '../services/basketLoads'
import { chosenCep } from '../services/currentCep'
import { holdSummary } from '../services/fetchSummary'
import { rememberPlace } from '../services/updateDelivery'
import { basketStore } from '../store/basketStore'
import {
  createCepChangedAction,
  createCepChangedForLoggedUserAction,
  createCepInsertedAction,
  createFreightOptionSelectedAction,
} from '../store/freight'
import { isKonamiCodeInput, saveKonamiCode } from './debugCopy'
import { getFreight, type Offer } from './lookUpCep'
import { tellSession } from './tellSession'

/** Handles a postal code that the customer typed. It becomes the basket's place only if there is delivery to it. */
export async function submitCep(cep: string) {
  if (isKonamiCodeInput(cep)) {
    saveKonamiCode()
    return showNotice('Código de debug copiado!!')
  }
  const { freight } = basketStore.getState()
  // While the basket goes to an address, a typed postal code only shows its delivery options.
  if (freight.freightCalculatedFrom === 'ADDRESS') {
    if (await getFreight(cep)) basketStore.dispatch(createCepChangedForLoggedUserAction(cep))
    return
  }
  await holdSummary(async () => {
    const quote = await getFreight(cep)
    if (quote) await goTo(cep, quote)
  })
}

async function goTo(cep: string, quote: Offer) {
  const { freight, ...state } = basketStore.getState()
  const { dispatch } = basketStore
  const isOffered = quote.options.some(({ id }) => id === freight.selectedOption)
  const kept = chosenCep() === cep && isOffered ? freight.selectedOption : undefined
  const usual = quote.options.find((option) => option.default)?.id
  dispatch(createCepChangedAction(cep))
  dispatch(createCepInsertedAction(cep))
  dispatch(createFreightOptionSelectedAction(kept ?? usual))
  if (isBffEnable(state)) {
    if (kept || !usual) return
    const isThere = await tellSession({ zipCode: cep, freightOptionId: usual })
    // Without a selected option, the same postal code is sent again when it is typed again.
    if (!isThere && chosenCep() === cep) dispatch(createFreightOptionSelectedAction(undefined))
    return
  }
  basketLoads().begin('delivery').write(quotedAction(quote))
  void rememberPlace(cep)
}
