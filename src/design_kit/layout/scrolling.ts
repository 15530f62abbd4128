import { createContext } from 'react'
import type { createEmitter } from '../../core/events'

/** Tells the content of a long list each time that the list is scrolled. */
export const Scrolling = createContext<ReturnType<typeof createEmitter<{ scroll: undefined }>> | null>(null)
