import type { World } from '../world'
import type { BrandTone } from './brandTone'
import type { Drawings } from './drawings'

/** What a page is published with: the brand and its tone, pictures in its colour, and the world with its time. */
export type Edition = { brand: string; tone: BrandTone; draw: Drawings; world: World; origin: string }
