import type { World } from '../world'
import type { BrandTone } from './brandTone'
import type { Drawings } from './drawings'

/** What editors publish a page with: the brand and its tone, pictures in its colour, and a world with its time. */
export type Edition = { brand: string; tone: BrandTone; draw: Drawings; world: World; origin: string }
