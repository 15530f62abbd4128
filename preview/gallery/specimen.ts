import type { ReactNode } from 'react'

/** A component in its variants, sizes and states, each under a few words that say what it shows. */
export type Specimens = Record<string, ReactNode>
