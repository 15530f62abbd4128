import type { Edges } from '../platform/SafeArea'

/** These draw what is behind an iPhone's status bar and home indicator themselves, screen by screen. */
const withNavigation = ['MyAccount', 'Basket', 'KELMStore', 'FennuMarket', 'ExploreTeka']

const coloured: Record<string, Edges> = { FennuMarketWebView: { top: '#E60014', bottom: '#f9f9f9' } }

/** The colours behind an iPhone's status bar and home indicator; undefined for a screen that sees to them itself. */
export function screenEdges(name: string): Edges | undefined {
  if (withNavigation.includes(name)) return
  return Object.hasOwn(coloured, name) ? coloured[name] : { top: 'white' }
}
