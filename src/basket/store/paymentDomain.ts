/*
 * Makes the payment slice out of a single entry, so its state is the entry itself and not a record
 * of entries as with `createDomain`. A failure still sets `error` and `status` beside the kept
 * answer.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import { createActionTypeSet, createEntryReducer, makeActionCreators, type DomainEntry } from './domainEntry'
import type { PaymentAnswer } from './records'

export const actionTypes = { BFF: createActionTypeSet('BFF') }
export const actionCreators = { BFF: makeActionCreators<PaymentAnswer>(actionTypes.BFF) }

/** The session's last answer. Neither failures nor resets remove it. */
export const reducer = createEntryReducer(actionTypes.BFF, { keepsData: true }) as (
  entry: DomainEntry<PaymentAnswer> | undefined,
  action: UnknownAction,
) => DomainEntry<PaymentAnswer>
