/*
 * Shows the invitation as it looks without any props.
 */
import { KnowYou } from '../../../src/content_blocks'
import type { Specimens } from '../specimen'

export const specimens: Specimens = { 'invitation to the feed of products': <KnowYou /> }
