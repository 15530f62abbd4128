import { useLoad } from '../../core/loading'
import { useAccount } from '../session/AccountContext'
import { noteFailure } from '../session/notes'
import { prepare } from '../session/prepare'
import { getService, isBare, resultOf } from '../session/requests'
import { useHref } from '../session/useHref'

/** What the customer has to know about an exchange. */
type ExchangeNotice = {
  messageTitle?: string
  messageInstructions?: string[]
  buttonBackTitle?: string
  buttonChatTitle?: string
  /** The end of the link to the chat. */
  buttonChatHref?: string
}

export function useExchangeNotice() {
  const { configs } = useAccount()
  const href = useHref()
  return useLoad(href, async (signal) => {
    try {
      const config = await prepare(configs)
      const { submodule_exchange_notification: url = '', headers } = config
      const notice = resultOf(
        await getService<ExchangeNotice>(signal, `${url}${href}`, { token: headers.token }, headers),
      )
      if (!notice || isBare(notice)) throw new Error('Aviso de troca vazio')
      return notice
    } catch (failure) {
      if (!signal.aborted) noteFailure('ExchangeNotification', 'load', failure)
      throw failure
    }
  })
}
