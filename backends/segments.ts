import { backEnd } from './world'

/** The audience segments of the visitor. */
export const segments = backEnd().get('/segment', (context) => context.json({ segments: 's-casa,s-eletro' }))
