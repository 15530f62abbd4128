import { parametersText } from '../../platform/address'
import { isBffEnable } from '../config/flags'
import { basketBackEnd } from '../session/basketClient'
import { customerEra } from '../session/sessionSteps'
import { actionCreators } from '../store/basketDomain'
import { basketStore, type BasketState } from '../store/basketStore'
import { FREIGHT_OPTIONS } from '../store/freightOptions'
import { readSummary } from '../store/readRecords'
import { basketLoads } from './basketLoads'
import { hasLineFromStore } from './cartInUse'
import { chosenCep } from './currentCep'
import { fillEntry } from './fillEntry'

/** The payment methods for which the summary contains a price. The brand's own card is added if missing. */
const previews = [
  { paymentOptionId: 'BOLETO', installment: false },
  { paymentOptionId: 'WALLET', installment: false },
  { paymentOptionId: 'CARTAO_MASTERCARD', installment: false },
  { paymentOptionId: 'CARTAO_MASTERCARD', installment: true },
  { paymentOptionId: 'CARTAO_OVRA_VISA', installment: false },
]
const previewsOf = ({ config: { brandCard } }: BasketState) =>
  brandCard && previews.every(({ paymentOptionId }) => paymentOptionId !== brandCard)
    ? [...previews, { paymentOptionId: brandCard, installment: false }]
    : previews

/** The changes under way, each as the number of its customer: those of a former customer don't count. */
const changes: number[] = []
const isChanging = () => changes.includes(customerEra())
const hold = () => basketLoads().begin('summary').write(actionCreators.SUMMARY.createRequestedAction())

/**
 * Hides the total, and with it the button to the checkout, while a change that affects it is under way. Then the
 * classic basket loads its new total; the server-driven one gets it with the session's answer.
 */
export async function holdSummary<Outcome>(change: () => Promise<Outcome>) {
  const era = customerEra()
  changes.push(era)
  hold()
  try {
    return await change()
  } finally {
    changes.splice(changes.indexOf(era), 1)
    const state = basketStore.getState()
    if (isBffEnable(state) && !isChanging())
      basketStore.dispatch(actionCreators.SUMMARY.createResetDataAction())
    // A basket that is being reloaded loads its total by itself.
    if (state.basketDomain.cart.status === 'FULFILLED') void fetchSummary()
  }
}

/** Also hides the total of a basket that opens while a change is still under way. */
export function goOnHoldingSummary() {
  if (isChanging()) hold()
}

/** Loads the costs of the classic basket with the selected delivery. An answer without a total is a failure. */
export async function fetchSummary() {
  const state = basketStore.getState()
  if (isBffEnable(state) || isChanging()) return
  const load = basketLoads().begin('summary')
  const parameters: [string, unknown][] = [
    ...previewsOf(state).map((preview): [string, unknown] => ['preview', preview]),
    ['c_salesSolution', 'APP'],
    ['cep', chosenCep() || undefined],
    ['freightOptionId', hasLineFromStore() ? FREIGHT_OPTIONS.EXPRESS : state.freight.selectedOption],
    ['cartId', state.basketDomain.cart.data?.id],
  ]
  const client = basketBackEnd('summaryUrl', {}, load.signal)
  const ask = async () => {
    const { data } = await client.get(`/cart-summary?${parametersText(parameters)}`)
    const summary = readSummary(data)
    if (summary.total === undefined) throw new Error('Resumo sem total')
    return summary
  }
  const askTwice = () => ask().catch((failure) => (load.isCurrent() ? ask() : Promise.reject(failure)))
  await fillEntry(load, actionCreators.SUMMARY, askTwice, () => undefined)
}
