/*
 * Loads the vouchers into the Redux store and activates single ones. Both load and loadMore fetch
 * through ask, which throws on any unusable answer, so each has one catch for every kind of
 * failure. Their writes go through a run, and after each wait they check that it is still current.
 * Activating works apart from these runs, with a signal tied to the customer, and dispatches
 * directly.
 */
import { useDispatch, useSelector, useStore } from 'react-redux'
import { BrandManager } from '../../core/brand'
import type { Run } from '../../core/loading'
import { showAlert } from '../../platform/alert'
import { useAccount } from '../session/AccountContext'
import { customerSignal } from '../session/customerSignal'
import { bugsNag, noteFailure } from '../session/notes'
import { prepare } from '../session/prepare'
import { answerOf, getService, isBare, putService } from '../session/requests'
import { useOpening } from '../session/useOpening'
import { noteChange, useReturn } from '../session/useReturn'
import { useRunner } from '../session/useRunner'
import type { AccountState } from '../store/accountStore'
import { plainText } from '../text/brandMarks'
import { trackVouchers } from './trackVouchers'
import {
  activeVoucher,
  addVouchers,
  moreFailed,
  setButtonCardDisabled,
  setIsLoadingMore,
  setLimit,
  setLoading,
  setLoadingFailed,
  setVouchers,
} from './voucherActions'
import { readVouchers } from './readVouchers'
import type { Voucher } from './VoucherList'

/** The customer's vouchers, page by page, and their activation. */
export function useVouchers() {
  const { configs } = useAccount()
  const state = useSelector(({ voucherReducer }: AccountState) => voucherReducer)
  const store = useStore<AccountState>()
  const dispatch = useDispatch()
  const loads = useRunner()
  // A missing, zero or non-numeric setting falls back to 5.
  const limit = Number(configs?.submodule_voucher_list_page_size) || 5

  // The offset counts vouchers from 1, not pages: with a limit of 5 the pages begin at 1, 6 and
  // 11.
  async function ask({ signal }: Pick<Run<never>, 'signal'>, offset: number) {
    const { credentials, headers, submodule_voucher_list_bff: url } = await prepare(configs)
    bugsNag('Voucher', { function: offset > 1 ? 'loadMore' : 'load', url })
    const query = { customerId: credentials.customerId, offset, limit }
    const { success, result } = await getService(signal, url, query, headers, answerOf(readVouchers))
    bugsNag('Voucher', { function: 'getService', url, response: { success, count: result?.quantity } })
    if (!success || !result || isBare(result)) throw new Error('Vales recusados')
    return result
  }

  // Doesn't set loading itself, so a list already on the screen stays there during a reload. The
  // first opening is covered by the initial state, a retry by retry.
  async function load() {
    const run = loads.begin()
    bugsNag('Voucher', { function: 'load init' })
    run.write(setLimit(limit))
    try {
      const result = await ask(run, 1)
      // A newer run may have begun during the wait, and an outdated answer must not overwrite its
      // result.
      if (!run.isCurrent()) return
      if (!result.vouchersList) throw new Error('Vales sem lista')
      run.write(setVouchers(result, limit))
      trackVouchers(result)
    } catch (failure) {
      if (!run.isCurrent()) return
      noteFailure('Voucher', 'load', failure)
      run.write(setLoading(false))
      run.write(setLoadingFailed(true))
    }
  }

  /** Loads the next page. After a failure it does so only on the customer's retry. */
  function loadMore(isRetry = false) {
    // Without this, each further scroll to the end would repeat a request that has just failed.
    if (store.getState().voucherReducer.isMoreFailed && !isRetry) return
    void loads.nextPage(async (run) => {
      // Read from the store when the run starts, as the values of the last render may be out of
      // date.
      const { hasMoreItems, loading, offset, vouchers } = store.getState().voucherReducer
      if (!hasMoreItems || loading) return
      run.write(setIsLoadingMore(true))
      try {
        // The stored offset moves on only with a page that has arrived. If the page at 11 fails,
        // it is still 6, and a retry asks for 11 again.
        const next = offset + limit
        const result = await ask(run, next)
        if (!run.isCurrent()) return
        run.write(addVouchers(result, vouchers, limit, next))
        trackVouchers(result)
      } catch (failure) {
        if (!run.isCurrent()) return
        noteFailure('Voucher', 'loadMore', failure)
        run.write(moreFailed())
      }
    })
  }

  async function askToActivate({ sacId, action }: Voucher, customer: AbortSignal) {
    const { credentials, headers, submodule_voucher_list_bff: url } = await prepare(configs)
    const query = { sacId, action, customerId: credentials.customerId }
    const { success } = await putService(customer, url, {}, query, headers)
    if (!success) throw new Error('Vale recusado')
  }

  /** Activates a voucher and confirms it. A refusal is reported even after the customer has left the screen. */
  async function activate(voucher: Voucher) {
    // Asks the store and not the rendered state, so a second press before the next render is
    // stopped as well.
    if (store.getState().voucherReducer.buttonCardDisabled) return
    const customer = customerSignal()
    dispatch(setButtonCardDisabled(true))
    // A success resolves to undefined, so whatever is caught must become a value: a rejection
    // without a reason turns into a text.
    const failure = await askToActivate(voucher, customer).catch((reason: unknown) => reason ?? 'recusado')
    // Runs after success and failure alike; otherwise the buttons would stay locked.
    dispatch(setButtonCardDisabled(false))
    if (!failure) {
      dispatch(activeVoucher(voucher.labelButtonMessage ?? '', limit))
      return noteChange()
    }
    noteFailure('Voucher', 'activate', failure)
    // The failure is still noted, but no alert is shown once the customer's signal has been
    // aborted.
    if (customer.aborted) return
    const title = plainText(voucher.alertErrorTitle, BrandManager.brand)
    const message = plainText(voucher.alertErrorMessage, BrandManager.brand)
    showAlert(title, message, [{ text: 'OK' }], { cancelable: false })
  }

  useOpening('Voucher', load)
  useReturn(load)

  function retry() {
    // loadingFailed stays true until the answer is in, which keeps the message on the screen with
    // its button busy.
    dispatch(setLoading(true))
    void load()
  }
  return { state, loadMore, activate, retry }
}
