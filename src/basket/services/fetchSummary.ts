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

/** The ways to pay that the summary tells the price of, the brand's own card among them. */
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

/** What is being changed, each by its customer: nobody waits for the steps of a former one. */
const changes: number[] = []
const isChanging = () => changes.includes(customerEra())
const hold = () => basketLoads().begin('summary').write(actionCreators.SUMMARY.createRequestedAction())

/**
 * Keeps the total back, and with it the way to the checkout, while something is changed that it depends on. The classic
 * basket asks for it then; the other one's back end tells it.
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
    // A basket that begins anew asks for the total by itself.
    if (state.basketDomain.cart.status === 'FULFILLED') void fetchSummary()
  }
}

/** A basket that opens while something is still being changed waits for it, too. */
export function goOnHoldingSummary() {
  if (isChanging()) hold()
}

/** Asks what the classic basket costs with the delivery that is chosen now. One that tells no total is no answer. */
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
