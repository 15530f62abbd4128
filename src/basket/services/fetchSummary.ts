import { isBffEnable } from '../config/flags'
import { basketClient } from '../session/basketClient'
import { parametersText } from '../../platform/address'
import { actionCreators } from '../store/basketDomain'
import { basketStore } from '../store/basketStore'
import type { Summary } from '../store/records'
import { basketLoads } from './basketLoads'
import { hasLineFromStore } from './cartInUse'
import { chosenCep } from './currentCep'
import { fillEntry } from './fillEntry'
import { FREIGHT_OPTIONS } from './freightOptions'

/** The ways to pay that the summary tells the price of. */
const previews = [
  { paymentOptionId: 'BOLETO', installment: false },
  { paymentOptionId: 'WALLET', installment: false },
  { paymentOptionId: 'CARTAO_MASTERCARD', installment: false },
  { paymentOptionId: 'CARTAO_MASTERCARD', installment: true },
  { paymentOptionId: 'CARTAO_OVRA_VISA', installment: false },
]

/** Asks what the classic basket costs with the delivery that is chosen now. */
export async function fetchSummary() {
  const state = basketStore.getState()
  if (isBffEnable(state)) return
  const load = basketLoads().begin('summary')
  const parameters: [string, unknown][] = [
    ...previews.map((preview): [string, unknown] => ['preview', preview]),
    ['c_salesSolution', 'APP'],
    ['cep', chosenCep() || undefined],
    ['freightOptionId', hasLineFromStore() ? FREIGHT_OPTIONS.EXPRESS : state.freight.selectedOption],
    ['cartId', state.basketDomain.cart.data?.id],
  ]
  const client = basketClient(state.config.api?.summaryUrl ?? '', {}, load.signal)
  await fillEntry(
    load,
    actionCreators.SUMMARY,
    async () => (await client.get<Summary>(`/cart-summary?${parametersText(parameters)}`)).data,
    () => undefined,
  )
}
