import { KELMService } from '../../../core/api'
import { getNativeConfig } from '../../../core/config'
import { logFailure, orElse } from '../../../core/failures'
import { currentCustomer } from '../../../core/session'
import { AppContext } from '../../../core/shell'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import { KelmOffersStore } from './KelmOffersStore'
import { markActivated } from './marks'
import type { Refusal } from './tellRefusal'

type Outcome =
  /** Whether it is the first one on this device. */
  | { kind: 'activated'; isFirst: boolean }
  | { kind: 'needsLogin' }
  | { kind: 'needsCpf' }
  | { kind: 'refused'; why?: Refusal }

const refused = (why?: Refusal): Outcome => ({ kind: 'refused', why })

/** The store as the shell's settings describe it. */
const openOffersStore = async () => new KelmOffersStore((await getNativeConfig('kelm'))?.extras)

/** Activates an offer for the customer. */
export async function activate({ code }: KelmOfferRecord): Promise<Outcome> {
  try {
    const store = await openOffersStore()
    const problem = await orElse('Erro ao ativar', refused('unknownCustomer'), () => checkCustomer(store))
    if (problem) return problem
    const { customerId } = await currentCustomer()
    const { success } = await store.activateOffer(code)
    if (!success) return refused('failed')
    // Another customer may have logged in meanwhile, who mustn't hear of it.
    if ((await currentCustomer()).customerId !== customerId) return refused()
    markActivated(code)
    return { kind: 'activated', isFirst: await isFirstOnDevice() }
  } catch (failure) {
    logFailure('Erro não tratado ao ativar desconto: ', failure)
    return refused('failed')
  }
}

/** Why the customer can't activate offers, if so: they are for people, not companies, and need a CPF. */
async function checkCustomer(store: KelmOffersStore): Promise<Outcome | undefined> {
  const customer = await AppContext.getUserInfo()
  if (!customer?.customerId) return { kind: 'needsLogin' }
  if (customer.type === 'PJ') return refused('company')
  const isCpfKnown = customer.type !== 'PF' || customer.document || (await store.alreadyInformedCPF())
  return isCpfKnown ? undefined : { kind: 'needsCpf' }
}

/** Whether it is the first offer activated on this device. The device remembers that; a failure is only logged. */
async function isFirstOnDevice() {
  const tutorial = new KELMService()
  const isFirst = await orElse('shouldShowTutorial - ', false, () => tutorial.shouldShowTutorial())
  if (isFirst) void orElse('saveViewed - ', undefined, () => tutorial.saveViewed())
  return isFirst
}
