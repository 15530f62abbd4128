/*
 * Holds the state of one open conversation and feeds it from three sources: the first load, older
 * pages on demand, and a poll for the newest page. Loading opens the chat first, since the other
 * requests need its ids and page size. Whatever brings the newest page also clears arrived
 * messages from the outbox; those still there are added below the stored days only in the returned
 * list, never in the state.
 */
import { useEffect, useState, type SetStateAction } from 'react'
import { replyOf } from '../../core/failures'
import { createRunner, usePolling, useWrittenState, type Run } from '../../core/loading'
import { useAccount } from '../session/AccountContext'
import { bugsNag, noteFailure } from '../session/notes'
import { useHref } from '../session/useHref'
import { useOpening } from '../session/useOpening'
import { daysOf, withOutgoing } from './chatDays'
import type { ChatPage } from './ChatRecord'
import { askNotice, askPage, prepareChat, type OpenChat } from './chatRequests'
import { initial, messagesOf, newsOf, withOlder, type ChatState } from './chatState'
import { forgetSent, takeOut, useOutbox } from './outbox'

type Change = SetStateAction<ChatState>

const pollEvery = 10_000

/** Identifies a conversation. */
const nameOf = ({ orderId, deliveryId }: OpenChat) => `${orderId}/${deliveryId}`
/** A conversation about a delivery: its newest page, older pages on demand, and new messages by polling. */
export function useChat() {
  const account = useAccount()
  const href = useHref()
  const [state, setState, read] = useWrittenState(initial)
  const { chat } = state
  const [loads] = useState(() => createRunner<Change>(setState))
  // Cancels the loads when the screen goes away. Messages being sent go on, because the outbox
  // uses the customer's signal instead.
  useEffect(() => loads.cancel, [loads])
  const name = chat ? nameOf(chat) : ''
  const outgoing = useOutbox(name)

  async function load() {
    const run = loads.begin()
    try {
      const opened = await prepareChat(account.configs, href)
      if (!run.isCurrent()) return
      // Written before the page is there, so that polling and sending have their data even if the
      // service answers that nobody has written yet.
      run.write((now) => ({ ...now, chat: opened }))
      bugsNag('ChatOff', { function: 'load', url: opened.config.submodule_chatoff_bff })
      // A conversation opened by a link has already begun, so it needs no notice.
      if (href !== account.href) void showNotice(opened, run)
      // Must come before the page is asked for. A message whose sending ends during the request
      // may be missing from that page, so it has to stay in the outbox until takeOut finds its
      // copy.
      forgetSent(nameOf(opened))
      const page = await askPage(opened, 1, run.signal)
      if (!run.isCurrent()) return
      takeOut(nameOf(opened), messagesOf(page))
      const { fixedMessage, secondMessage, placeholder, help } = page
      const texts = { fixedMessage, secondMessage, placeholder, help }
      run.write((now) => ({ ...now, ...texts, days: daysOf(page), status: 'ready' }))
    } catch (failure) {
      if (!run.isCurrent()) return
      // The days stay empty on a first load, and a later poll brings the first messages.
      if (isNotBegun(failure)) return run.write((now) => ({ ...now, status: 'ready' }))
      noteFailure('ChatOff', 'getService', failure)
      run.write((now) => ({ ...now, status: 'failed' }))
    }
  }

  // The page doesn't wait for this, and a failed request counts as no notice, so neither can hold
  // up the conversation.
  async function showNotice(opened: OpenChat, { signal, write }: Run<Change>) {
    const notice = await askNotice(opened, signal).catch(() => undefined)
    if (notice) write((now) => ({ ...now, notice }))
  }

  function loadOlder(isRetry = false) {
    // After a failure, ordinary calls stop here, so that they don't keep repeating the failing
    // request.
    if (read().isOlderFailed && !isRetry) return
    void loads.nextPage(async ({ signal, isCurrent, write }) => {
      const { hasOlder, days, offset: shown } = read()
      if (!chat || !hasOlder || !days.length) return
      // With a limit of 10 the pages start at 1, 11, 21. If news resets the offset to 1 while page
      // 21 is loading, withOlder expects 11 and ignores the late page.
      const offset = shown + chat.limit
      write((now) => ({ ...now, isOlderFailed: false }))
      bugsNag('ChatOff', { function: 'load', url: chat.config.submodule_chatoff })
      try {
        const page = await askPage(chat, offset, signal)
        write((now) => ({ ...now, ...withOlder(now, page, offset, chat.limit) }))
      } catch (failure) {
        if (!isCurrent()) return
        noteFailure('ChatOff', 'load', failure)
        write((now) => ({ ...now, isOlderFailed: true }))
      }
    })
  }

  async function askNews(signal: AbortSignal) {
    if (!chat) throw new Error('Conversa ainda fechada')
    // The failure is noted here but passed on: refresh swallows it, and the polling gets to see
    // it. An aborted request isn't noted.
    return askPage(chat, 1, signal).catch((failure: unknown) => {
      if (!signal.aborted) noteFailure('ChatOff', 'loadNewMessages', failure)
      throw failure
    })
  }
  function showNews(page: ChatPage) {
    // Goes together with the state's update: without it, an arrived message would show twice, once
    // from the outbox and once from the service.
    takeOut(name, messagesOf(page))
    setState((now) => ({ ...now, ...newsOf(now, page) }))
  }
  usePolling(askNews, showNews, pollEvery)

  function retry() {
    setState((now) => ({ ...now, status: 'retrying' }))
    void load()
  }

  useOpening('ChatOff', load)
  return {
    state,
    name,
    days: withOutgoing(state.days, outgoing),
    retry,
    loadOlder,
    /** Loads new messages at once. */
    refresh: () => askNews(loads.current().signal).then(showNews, () => undefined),
    /** Merges a change into the state. */
    change: (change: (now: ChatState) => Partial<ChatState>) =>
      setState((now) => ({ ...now, ...change(now) })),
  }
}

/** Whether the failure only means that nobody has written yet, so that the customer can begin. */
const isNotBegun = (failure: unknown) => {
  const reply = replyOf(failure).data as { errorCode?: number | string } | undefined
  // Number accepts the code as 404 or '404'. A missing code becomes NaN, which matches neither.
  return [404, 422].includes(Number(reply?.errorCode))
}
