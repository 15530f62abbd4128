import { createContext } from 'react'
import type { createEmitter } from '../../core/events'

/** Tells what stands in a long list each time that list is scrolled. */
export const Scrolling = createContext<ReturnType<typeof createEmitter<{ scroll: undefined }>> | null>(null)
