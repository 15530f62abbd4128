import { createAction } from '@reduxjs/toolkit'
import type { Refusal } from '../../core/opinions/refusal'
import { defineCall } from '../calls/defineCall'
import { entrySlice, type CallFlags } from '../calls/follow'
import type { Vote } from '../session/votes'
import { modalHidden } from './modal'

/** A vote on a review, or a report of an answer. */
export const feedbackCall = defineCall<unknown, Refusal>('POST_FEEDBACK')
export const feedbackForm = entrySlice<CallFlags & { readonly error?: Refusal }>({}, ({ follow, on }) => [
  follow(feedbackCall),
  on(modalHidden, (form) => (form.lastFetched ? { ...form, lastFetched: undefined } : form)),
])

export type AnswerVote = {
  readonly questionId: string
  readonly answerId: string
  readonly vote: Vote
}
export const answerVoteCall = defineCall<AnswerVote>('POST_ANSWER_EVALUATION')
export const answerEvaluation = entrySlice<CallFlags & { readonly lastVote?: AnswerVote }>(
  {},
  ({ follow }) => [follow(answerVoteCall, { answered: (lastVote) => ({ lastVote }) })],
)

/** A report of an offer that breaks the rules. */
export const reportCall = defineCall<unknown, unknown>('POST_REPORT')
export const postReportReset = createAction('POST_REPORT_RESET')
export const reportForm = entrySlice<CallFlags & { readonly data?: unknown }>({}, ({ follow, on }) => [
  follow(reportCall, { answered: (data) => ({ data }) }),
  on(postReportReset, () => ({})),
])

/** How an order is paid with the wallet on another device. */
type WalletOrder = { readonly qrCodeLink?: string; readonly checkoutId?: string; readonly deepLink?: string }
export const ivuOrderCall = defineCall<WalletOrder, unknown>('POST_IVU_ORDER')
export const order = entrySlice<CallFlags & WalletOrder>({}, ({ follow }) => [
  follow(ivuOrderCall, {
    asked: () => ({ qrCodeLink: undefined, checkoutId: undefined, deepLink: undefined }),
    answered: (found) => found,
  }),
])
