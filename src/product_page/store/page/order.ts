import { defineCall } from '../calls/defineCall'
import { entrySlice, type CallFlags } from '../calls/follow'

/** How an order is paid with the wallet on another device. */
export type WalletOrder = {
  readonly qrCodeLink?: string
  readonly checkoutId?: string
  readonly deepLink?: string
}
export const ivuOrderCall = defineCall<WalletOrder, unknown>('POST_IVU_ORDER')
export const order = entrySlice<CallFlags & WalletOrder>({}, ({ follow }) => [
  follow(ivuOrderCall, {
    asked: () => ({ qrCodeLink: undefined, checkoutId: undefined, deepLink: undefined }),
    answered: (found) => found,
  }),
])
