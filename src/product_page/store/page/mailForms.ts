import { createAction } from '@reduxjs/toolkit'
import { defineCall } from '../calls/defineCall'
import { entrySlice, type CallFlags } from '../calls/follow'
import { selectSku } from './selectSku'

/** A customer's request to be told when a SKU is back in stock. */
export type Notice = { readonly sku: string; readonly name: string; readonly email: string }
export const notifyMeCall = defineCall<Notice>('FETCH_NOTIFY_ME')
export const notifyMeFormRefresh = createAction('REFRESH_NOTIFY_ME_FORM')

const unsent: CallFlags & { readonly success: boolean } = { success: false }
export const notifyMe = entrySlice(unsent, ({ follow, on }) => [
  follow(notifyMeCall, { asked: () => unsent, answered: () => ({ success: true }) }),
  on(selectSku, () => unsent),
  on(notifyMeFormRefresh, () => unsent),
])

/** Signs an e-mail address up for the newsletter. */
export const crCall = defineCall<unknown, unknown>('CR')
const isSent = () => ({ sent: true })
export const cr = entrySlice<CallFlags & { readonly sent: boolean }>({ sent: false }, ({ follow }) => [
  follow(crCall, { asked: () => ({ sent: false }), answered: isSent, failed: isSent }),
])
