/*
 * Loads the notice for the link the screen was opened with: it prepares the configuration,
 * requests the address joined from the service's base and `href`, and reads the answer field by
 * field. Failures are noted here and then passed on to `useLoad`.
 */
import { recordOf, readText, readTexts } from '../../core/answers'
import { useLoad } from '../../core/loading'
import { useAccount } from '../session/AccountContext'
import { noteFailure } from '../session/notes'
import { prepare } from '../session/prepare'
import { answerOf, getService, isBare, resultOf } from '../session/requests'
import { useHref } from '../session/useHref'

/** What the customer has to know about an exchange. */
type ExchangeNotice = {
  messageTitle?: string
  messageInstructions?: string[]
  buttonBackTitle?: string
  buttonChatTitle?: string
  /** The last part of the link to the chat. */
  buttonChatHref?: string
}

const readNotice = recordOf<ExchangeNotice>({
  messageTitle: readText,
  // Anything but an array counts as missing, so `readTexts` only gets arrays.
  messageInstructions: (texts) => (Array.isArray(texts) ? readTexts(texts) : undefined),
  buttonBackTitle: readText,
  buttonChatTitle: readText,
  buttonChatHref: readText,
})

export function useExchangeNotice() {
  const { configs } = useAccount()
  const href = useHref()
  return useLoad(href, async (signal) => {
    try {
      const config = await prepare(configs)
      const { submodule_exchange_notification: url = '', headers } = config
      const notice = resultOf(
        await getService(signal, `${url}${href}`, { token: headers.token }, headers, answerOf(readNotice)),
      )
      // A missing or bare answer becomes a failure, so callers don't receive an empty notice.
      if (!notice || isBare(notice)) throw new Error('Aviso de troca vazio')
      return notice
    } catch (failure) {
      // An aborted load isn't noted as a failure, but it still throws.
      if (!signal.aborted) noteFailure('ExchangeNotification', 'load', failure)
      throw failure
    }
  })
}
