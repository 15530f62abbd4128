import type { World } from '../world'
import type { BrandTone } from './brandTone'

/** For whom editors publish a page: a brand in its tone, a world with its time, and where its pictures lie. */
export type Edition = { brand: string; tone: BrandTone; world: World; origin: string }
