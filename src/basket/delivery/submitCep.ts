import { showToast } from '../../platform/toast'
import { basketStore } from '../store/basketStore'
import { isLogged } from '../store/customer'
import {
  createCepChangedAction,
  createCepChangedForLoggedUserAction,
  createCepInsertedAction,
} from '../store/freight'
import { isKonamiCodeInput, saveKonamiCode } from './debugCopy'
import { getFreight } from './lookUpCep'

/** Takes a postal code that the customer typed. */
export function submitCep(cep: string) {
  if (isKonamiCodeInput(cep)) {
    saveKonamiCode()
    return showToast('Código de debug copiado!!')
  }
  const { freight, ...state } = basketStore.getState()
  if (isLogged(state)) basketStore.dispatch(createCepChangedForLoggedUserAction(cep))
  else {
    basketStore.dispatch(createCepChangedAction(cep))
    basketStore.dispatch(createCepInsertedAction(cep))
  }
  void getFreight(cep, freight)
}
