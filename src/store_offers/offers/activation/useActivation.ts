import { useState } from 'react'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import { activate } from './activate'
import { KelmOffersStore } from './KelmOffersStore'
import { useMark, whileBusy } from './marks'
import { tellRefusal } from './refusals'
import { trackOfferActivated } from './trackOfferActivated'

/** The activation of an offer by a press, with the dialog that it opens. `screen` and `index` are for analytics. */
export function useActivation(offer: KelmOfferRecord, screen: string, index?: number) {
  const { isBusy, isActivated } = useMark(offer.code)
  const [dialog, setDialog] = useState<'cpf' | 'firstNotice' | 'notice'>()

  async function run() {
    const outcome = await activate(offer)
    if (outcome.kind === 'needsCpf') return setDialog('cpf')
    if (outcome.kind === 'refused') return outcome.why && tellRefusal(outcome.why)
    setDialog(outcome.isFirst ? 'firstNotice' : 'notice')
    trackOfferActivated(offer, { screen, index }, outcome.isFirst)
  }
  async function saveCpf(typed: string) {
    const digits = typed.replace(/\D/g, '')
    if (!digits) return tellRefusal('noCpf')
    if (!(await new KelmOffersStore().putCustomerCPF(digits)).success) return tellRefusal('cpfNotSaved')
    setDialog(undefined)
    await run()
  }
  return {
    isBusy,
    isActivated: isActivated || Boolean(offer.activated || offer.offerActivationStatus),
    dialog,
    closeDialog: () => setDialog(undefined),
    activateOffer: () => void whileBusy(offer.code, run),
    confirmCpf: (typed: string) => void whileBusy(offer.code, () => saveCpf(typed)),
  }
}
