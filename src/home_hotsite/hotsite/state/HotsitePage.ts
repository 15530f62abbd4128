import { createContext, use } from 'react'
import { useStore } from 'zustand'
import { useShallow } from 'zustand/react/shallow'
import type { HotsiteScreenState, HotsiteStore } from '../../../listing'

/** The page that a component belongs to. */
export const HotsitePage = createContext<HotsiteStore | null>(null)

export function useHotsitePage() {
  const page = use(HotsitePage)
  if (!page) throw new Error('Componente fora de uma página')
  return page
}

/** What a component reads of its page's state; it is drawn again only when that changes. */
export const useHotsiteState = <Value>(select: (state: HotsiteScreenState) => Value) =>
  useStore(useHotsitePage(), useShallow(select))
