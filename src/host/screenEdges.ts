import type { Edges } from '../platform/SafeArea'

/** Their own navigation lays out what is behind an iPhone's clock and home bar, screen by screen. */
const withNavigation = ['MyAccount', 'Basket', 'KELMStore', 'FennuMarket', 'ExploreTeka']

const coloured: Record<string, Edges> = { FennuMarketWebView: { top: '#E60014', bottom: '#f9f9f9' } }

/** How a screen of this name looks behind an iPhone's clock and home bar; nothing where it sees to that itself. */
export function screenEdges(name: string): Edges | undefined {
  if (withNavigation.includes(name)) return
  return Object.hasOwn(coloured, name) ? coloured[name] : { top: 'white' }
}
