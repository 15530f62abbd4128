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
    const hindrance = await orElse('Erro ao ativar', refused('unknownCustomer'), () => hindranceOf(store))
    if (hindrance) return hindrance
    const { customerId } = await currentCustomer()
    const { success } = await store.activateOffer(code)
    if (!success) return refused('failed')
    // Whoever has taken over since then has nothing to do with it.
    if ((await currentCustomer()).customerId !== customerId) return refused()
    markActivated(code)
    return { kind: 'activated', isFirst: await isFirstOnDevice() }
  } catch (failure) {
    logFailure('Erro não tratado ao ativar desconto: ', failure)
    return refused('failed')
  }
}

/** What keeps the customer from activating offers: they are for people whose CPF is known. */
async function hindranceOf(store: KelmOffersStore): Promise<Outcome | undefined> {
  const customer = await AppContext.getUserInfo()
  if (!customer?.customerId) return { kind: 'needsLogin' }
  if (customer.type === 'PJ') return refused('company')
  const isCpfKnown = customer.type !== 'PF' || customer.document || (await store.alreadyInformedCPF())
  return isCpfKnown ? undefined : { kind: 'needsCpf' }
}

/** The device remembers that the customer has seen how offers work. Should it fail to, the offer is active all the same. */
async function isFirstOnDevice() {
  const tutorial = new KELMService()
  const isFirst = await orElse('shouldShowTutorial - ', false, () => tutorial.shouldShowTutorial())
  if (isFirst) void orElse('saveViewed - ', undefined, () => tutorial.saveViewed())
  return isFirst
}
