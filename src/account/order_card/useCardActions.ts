import { recordOf, readText } from '../../core/answers'
import { openDeeplink } from '../../core/links'
import { showAlert } from '../../platform/alert'
import { copyText } from '../../platform/clipboard'
import { showToast } from '../../platform/toast'
import { useAccount } from '../session/AccountContext'
import { customerSignal } from '../session/customerSignal'
import { bugsNag, noteFailure } from '../session/notes'
import { prepare } from '../session/prepare'
import { answerOf, getService } from '../session/requests'
import type { OrderAction, WarningAction } from './OrderEntry'
import type { CardState } from './useCardStates'

type BankSlip = { paymentSlip?: string; barCode?: string; errorMessage?: string }
const readSlip = recordOf<BankSlip>({ paymentSlip: readText, barCode: readText, errorMessage: readText })

/** The actions of an order's card that don't open a screen of the account. */
export function useCardActions(onChange: (change: CardState) => void) {
  const { configs } = useAccount()

  async function ask({ resource }: OrderAction) {
    // Aborted when the customer changes: the next one must not find somebody else's code in the clipboard.
    const customer = customerSignal()
    const { submodule_order = '', headers } = await prepare(configs)
    return getService(customer, `${submodule_order}${resource?.href ?? ''}`, {}, headers, answerOf(readSlip))
  }

  /** Fetches the bank slip's code and copies it. */
  async function recoverBankSlip(action: WarningAction) {
    const fail = (isButton: boolean, title = '') =>
      onChange({ isBusy: false, feedback: { isButton, title, feedbackType: 'error' } })
    bugsNag('OrderCardAttention', {
      type: 'navigation',
      description: 'Botão copia código do boleto',
      function: 'onPressWarningButton',
    })
    onChange({ isBusy: true })
    try {
      const { success, result } = await ask(action)
      if (!success || !result) return fail(true, action.actionNameError)
      if (result.errorMessage) return fail(false, result.errorMessage)
      copyBarCode(result.barCode)
      const title = action.actionNameSuccess ?? ''
      onChange({
        isBusy: false,
        bankSlipCode: result.paymentSlip,
        feedback: { isButton: false, title, feedbackType: 'success' },
      })
    } catch (failure) {
      noteFailure('OrderCardAttention', 'onPressWarningButton', failure)
      fail(true, action.actionNameError)
    }
  }

  /** Opens the page that an action needs, or reports the press to the back end. */
  function onPressWarningButton(action: OrderAction) {
    const { href = '', type } = action.resource ?? {}
    bugsNag('OrderCardAttention', {
      type: 'navigation',
      description: action.id,
      function: 'onPressWarningButton',
    })
    if (type === 'URL') return askToLeave(href)
    return ask(action).catch((failure: unknown) =>
      noteFailure('OrderCardAttention', 'onPressWarningButton', failure),
    )
  }

  return { recoverBankSlip, onPressWarningButton }
}

export function copyBarCode(code: string | undefined) {
  if (!code) return
  copyText(code)
  showToast('código de barras copiado')
}

/** Asks before a page of the site opens outside the app. */
export const askToLeave = (page: string) =>
  showAlert(
    'Disponível no site',
    'Esta função está disponível somente em nosso site. Selecionando "Continuar" você sairá do aplicativo',
    [
      { text: 'Voltar', style: 'cancel' },
      { text: 'Continuar', onPress: () => void openDeeplink(page) },
    ],
  )
