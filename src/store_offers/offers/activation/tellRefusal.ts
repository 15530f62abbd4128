/*
 * Shows the alert that belongs to a reason for refusal. The type of the reasons is taken from the
 * table, so a new reason only needs its text there.
 */
import { showAlert } from '../../../platform/alert'

/** Why an offer wasn't activated, as the customer is told. */
const refusals = {
  visitor: 'Para ativar o cupom é preciso estar logado.',
  company: 'As ofertas estão disponíveis apenas para pessoa física.',
  unknownCustomer: 'Não foi possível verificar seu CPF.',
  failed: 'Não foi possível ativar seu desconto. Por favor, verifique sua conexão com a internet.',
  noCpf: 'É preciso informar seu CPF para ativar o desconto.',
  cpfNotSaved: 'Não foi possível registrar seu CPF. Por favor, verifique sua conexão com a internet.',
}
export type Refusal = keyof typeof refusals

/**
 * `cancelable` is true for each reason but 'failed'.
 */
export const tellRefusal = (refusal: Refusal) =>
  showAlert('Oops...', refusals[refusal], undefined, { cancelable: refusal !== 'failed' })
