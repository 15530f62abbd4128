import { formatMoney } from '../../core/formats'
import type { Market } from './marketRecords'

/** How many markets of a type show until the customer wants more. */
const few = 3

/** Whether a market offers the chosen way: 0 is delivery, 1 is pick-up. */
export const handsOver = ({ deliveryTypes }: Market, delivery: number) =>
  Boolean(deliveryTypes?.some(({ id }) => id === delivery + 1))

/** What shows of a type's markets, and how many are left out. */
export const shownMarkets = (markets: Market[], isAlone: boolean) => ({
  shown: isAlone ? markets : markets.slice(0, few),
  more: Math.max(markets.length - few, 0),
})

/** The chain's own stores open outside the grocery: without a link they can't be chosen. */
export const isUsable = (market: Market) =>
  Boolean(market?.slug && (!market.isKelm || market.redirectDeepLink))

/** "1.2km"; a market that doesn't say counts as near. */
export const distanceText = ({ distance }: Market) => `${(distance ?? 1.5).toFixed(1)}km`

/** An amount as the grocery writes it, without a thousands separator. */
export const formatCurrency = (value: number | string) => `R$ ${formatMoney(value, 2, '')}`
