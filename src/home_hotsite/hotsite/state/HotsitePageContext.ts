import { createContext, use } from 'react'
import { useStore } from 'zustand'
import { useShallow } from 'zustand/react/shallow'
import type { ListingState } from '../../../listing'
import type { Page, ScreenState } from './createPage'

/** The page that a component belongs to. */
export const HotsitePageContext = createContext<Page | null>(null)

export function useHotsitePage() {
  const page = use(HotsitePageContext)
  if (!page) throw new Error('Componente fora de uma página')
  return page
}

/** What a component reads of its page and listing; it is drawn again only when that changes. */
export const useHotsiteState = <Value>(select: (state: ListingState) => Value) =>
  useStore(useHotsitePage(), useShallow(select))

/** What a component reads of the screen itself. */
export const useScreenState = <Value>(select: (state: ScreenState) => Value) =>
  useStore(useHotsitePage().screen, useShallow(select))
