/*
 * Leads a press through activation, login and CPF request to a dialog or an alert. `activate`
 * decides what comes next, and `run` acts on it. The busy and active marks are shared by all
 * buttons of the offer, while the dialog belongs to the one pressed.
 */
import { useState } from 'react'
import { orElse } from '../../../core/failures'
import { useOpener } from '../../../core/links'
import { logIn } from '../../../core/session'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import { activate } from './activate'
import { KelmOffersStore } from './KelmOffersStore'
import { useMark, whileBusy } from './marks'
import { tellRefusal } from './tellRefusal'
import { trackOfferActivated } from './trackOfferActivated'

/** The activation of an offer by a press, with the dialog that it opens. `screen` and `index` are for analytics. */
export function useActivation(offer: KelmOfferRecord, screen: string, index?: number) {
  const { isBusy, isActivated } = useMark(offer.code)
  const [dialog, setDialog] = useState<'cpf' | 'firstNotice' | 'notice'>()
  const open = useOpener()

  // After a login, a customer who is still missing gets an alert, so the login can't open in a
  // circle.
  async function run(isAfterLogin = false) {
    const outcome = await activate(offer)
    if (outcome.kind === 'needsLogin')
      return isAfterLogin ? tellRefusal('visitor') : open({ leave: () => void enter() })
    if (outcome.kind === 'needsCpf') return setDialog('cpf')
    // A refusal without a reason ends in silence.
    if (outcome.kind === 'refused') return outcome.why && tellRefusal(outcome.why)
    setDialog(outcome.isFirst ? 'firstNotice' : 'notice')
    trackOfferActivated(offer, { screen, index }, outcome.isFirst)
  }
  /** The button isn't busy during the login, since the shell may never answer when its login is closed. */
  async function enter() {
    // False means that the customer didn't log in; undefined means that the login failed. Each has
    // its own alert.
    const isLogged = await orElse('Erro ao ativar', undefined, () => logIn('KELM_DEEP_LINK'))
    if (isLogged) await whileBusy(offer.code, () => run(true))
    else tellRefusal(isLogged === false ? 'visitor' : 'unknownCustomer')
  }
  async function saveCpf(typed: string) {
    const digits = typed.replace(/\D/g, '')
    if (!digits) return tellRefusal('noCpf')
    if (!(await new KelmOffersStore().putCustomerCPF(digits)).success) return tellRefusal('cpfNotSaved')
    setDialog(undefined)
    // Called without `whileBusy`, because `confirmCpf` holds the mark already and a second call
    // would return at once.
    await run()
  }
  return {
    isBusy,
    isActivated: isActivated || Boolean(offer.activated || offer.offerActivationStatus),
    dialog,
    closeDialog: () => setDialog(undefined),
    activateOffer: () => void whileBusy(offer.code, () => run()),
    confirmCpf: (typed: string) => void whileBusy(offer.code, () => saveCpf(typed)),
  }
}
