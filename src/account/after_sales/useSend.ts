import type { UnknownAction } from '@reduxjs/toolkit'
import { useStore } from 'react-redux'
import { BrandManager } from '../../core/brand'
import { describeFailure } from '../../core/failures'
import type { Run } from '../../core/loading'
import { trackGAEvent } from '../../core/tracking'
import { showAlert } from '../../platform/alert'
import { HttpError } from '../../platform/http'
import type { AccountScreenConfig } from '../session/AccountConfigs'
import { useAccount } from '../session/AccountContext'
import { customerSignal } from '../session/customerSignal'
import { noteFailure } from '../session/notes'
import { prepare } from '../session/prepare'
import { answerOf, getService, postService, resultOf } from '../session/requests'
import { noteChange } from '../session/useReturn'
import { useRunner } from '../session/useRunner'
import type { AccountState } from '../store/accountStore'
import { brandTextString } from '../text/brandMarks'
import {
  answerIsMissing,
  buttonIsLoading,
  buttonIsNotLoading,
  getCarrierOptions,
  openInstructionModal,
} from './afterSalesSlice'
import { readPlanning } from './readRecords'
import { ways, type Way } from './ways'

/** Checks whether the order has changed. If so, gives a function that restarts the form. */
export type FindChange = (signal: AbortSignal) => Promise<(() => void) | undefined>

/**
 * Handles the form's button: "GET" asks for the ways to send the parcel back, "POST" sends the request. If an earlier
 * request wasn't answered, it first checks whether that one has changed the order.
 */
export function useSend(way: Way, findChange: FindChange) {
  const { configs } = useAccount()
  const store = useStore<AccountState>()
  const sends = useRunner()
  const read = () => store.getState().exchangeCanceledReducer
  const isCancel = way === 'CANCEL'

  async function planCarrier(run: Run<UnknownAction>, config: AccountScreenConfig) {
    const { data, quantity } = read()
    const { deliveryId = '', originalItems, action } = data?.[0]?.productObj ?? {}
    const query = {
      deliveryId,
      skuId: originalItems?.[0]?.skuId ?? '',
      customerId: config.credentials.customerId,
      quantity: quantity.quantity ?? '',
      option: action?.id ?? '',
    }
    const url = config.submodule_carrier_planning
    const planning = resultOf(
      await getService(run.signal, url, query, config.headers, answerOf(readPlanning)),
    )
    if (!planning) throw new Error('Coleta sem opções')
    run.write(getCarrierOptions(planning))
  }

  async function sendRequest(run: Run<UnknownAction>, config: AccountScreenConfig, customer: AbortSignal) {
    const beginAnew = read().isInDoubt && (await findChange(customer))
    if (beginAnew) {
      noteChange()
      return tell(cased(changed.title), cased(changed.text), beginAnew)
    }
    const { credentials, headers, submodule_instance } = config
    const { customerId, token } = credentials
    const query = isCancel ? { customerId, token } : { customerId }
    const body = Object.values(read().selectedValues)
    // Not aborted when the customer leaves the form.
    resultOf(await postService(customer, submodule_instance, body, query, headers))
    noteChange()
    if (isCancel) trackCancel('purchaseCancelSuccess')
    run.write(openInstructionModal())
  }

  function tellRefusal(failure: unknown) {
    const { messageErrorTitle, messageErrorBody } = read().data?.[0] ?? {}
    if (failure instanceof HttpError && !failure.response) {
      store.dispatch(answerIsMissing())
      noteChange()
      tell(cased(missing.title), cased(missing.text))
    } else tell(cased(messageErrorTitle), cased(messageErrorBody))
    if (isCancel) trackCancel('purchaseCancelError', { error: describeFailure(failure) })
  }

  return async function send() {
    // If the form names no type, this follows from the kind of request; the planning's answer then sets "POST".
    const { type = ways[way].plansCarrier ? 'GET' : 'POST' } = read().button
    const isPlan = type === 'GET' && ways[way].plansCarrier
    if (!(isPlan || type === 'POST')) return
    const run = sends.begin()
    const customer = customerSignal()
    run.write(buttonIsLoading())
    try {
      const config = await prepare(configs)
      await (isPlan ? planCarrier : sendRequest)(run, config, customer)
      run.write(buttonIsNotLoading())
    } catch (failure) {
      // Unlike a failed planning, a failed request is reported even after the customer has left the form.
      if (isPlan ? !run.isCurrent() : customer.aborted) return
      run.write(buttonIsNotLoading())
      noteFailure(way, 'send', failure)
      if (isPlan) tell('Ocorreu um erro', 'tente novamente')
      else tellRefusal(failure)
    }
  }
}

const trackCancel = (kind: string, details = {}) =>
  trackGAEvent(kind, 'MyAcountShell', 'app', 'cancelPurchase', details)

const missing = {
  title: 'Ainda sem resposta',
  text: 'Pode ser que a solicitação tenha chegado. Antes de enviar de novo, vamos conferir como está o pedido.',
}
const changed = {
  title: 'O pedido mudou',
  text: 'Pode ser que a primeira solicitação tenha chegado, por isso não enviamos de novo. Vamos mostrar como está o pedido agora.',
}
const tell = (title: string, text: string, onPress?: () => void) =>
  showAlert(title, text, [{ text: 'OK', onPress }], { cancelable: false })
const cased = (text?: string) => [brandTextString(text, BrandManager.brand)].flat().join('')
