import {
  mdiBathtubOutline,
  mdiBedKingOutline,
  mdiBicycle,
  mdiDesk,
  mdiHairDryerOutline,
  mdiMonitor,
  mdiPotOutline,
  mdiSofaOutline,
  mdiStove,
  mdiTableChair,
  mdiTeddyBear,
  mdiTreeOutline,
  mdiWardrobeOutline,
} from '@mdi/js'
import { icon, outline, type Drawings } from './Drawing'

/** Three locks of hair, and beside them what they need or went through. */
const hair = (beside: string) => outline(`M3 3q2 9 0 18M7 3q2 9 0 18M11 3q2 9 0 18${beside}`, 1.6)
/**
 * Each copy starts at y = 3, and the lock must use relative commands, or the three would fall on
 * one another. With 'v7m0 3v3m0 3v2' a lock runs from 3 to 10, 13 to 16 and 19 to 21.
 */
const repeated = (lock: string) => outline([4, 11, 18].map((x) => `M${x} 3${lock}`).join(''), 1.6)

/** Rooms, hair types and departments. */
export const categoryIcons: Drawings = {
  'ambiance-bathroom': icon(mdiBathtubOutline),
  'ambiance-bedroom': icon(mdiBedKingOutline),
  'ambiance-childlike': icon(mdiTeddyBear),
  'ambiance-dining-room': icon(mdiTableChair),
  'ambiance-external-area': icon(mdiTreeOutline),
  'ambiance-kitchen': icon(mdiStove),
  'ambiance-living-room': icon(mdiSofaOutline),
  'ambiance-office': icon(mdiDesk),
  'beauty-chemical-hair': hair('M16.5 8h4M17.5 8v4l-2.6 6.6q-.5 1.4 1 1.4h5.2q1.5 0 1-1.4L19.5 12V8'),
  'beauty-curly-hair': repeated('c4 0 4 4.5 0 4.5s-4 4.5 0 4.5 4 4.5 0 4.5-4 4.5 0 4.5'),
  'beauty-dry-hair': repeated('v7m0 3v3m0 3v2'),
  'beauty-frizz-hair': repeated('l2.5 3-4 3 4 3-4 3 4 3-2.5 3'),
  'beauty-hydrated-hair': hair('M18.5 8q4 5 4 7.5a4 4 0 0 1-8 0q0-2.5 4-7.5z'),
  'beauty-painted-hair': hair('M22 4l-4 8M18 12q-3 0-3 4 0 2.5-1 4 6-.5 6-5 0-2-2-3z'),
  'icon-bike': icon(mdiBicycle),
  'icon-computer': icon(mdiMonitor),
  'icon-dress': outline('M8.5 3v3.5L10 10 5 21h14l-5-11 1.5-3.5V3M8.5 5.5q3.5 3 7 0M10 10h4', 1.6),
  'icon-hairdryer': icon(mdiHairDryerOutline),
  'icon-pan': icon(mdiPotOutline),
  'icon-wardrobe': icon(mdiWardrobeOutline),
}
