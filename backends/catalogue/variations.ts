import type { Colour } from './colours'
import type { Kind } from './departments'
import { isPackaged, type Model } from './models'
import { random, type Random } from './random'

/** A single thing to buy: a product in one colour, size and voltage. */
export type Variation = { sku: string; colour: Colour; size?: string; voltage?: string; stock: number }

/** Kinds with a model for each voltage. */
const forOneVoltage = new Set([
  'geladeiras',
  'lavadoras',
  'micro-ondas',
  'fritadeiras',
  'cafeteiras',
  'liquidificadores',
  'ventiladores',
  'batedeiras',
  'ferros',
  'panelas-eletricas',
  'secadores',
])
const voltages = ['110 volts', '220 volts']

/** Each colour in each size. Packaged products have a single variation, whatever is printed on them. */
export function variationsOf(kind: Kind, id: string, comesIn: Model['colours'], chance: Random) {
  const variations = comesIn.flatMap((colour, place) =>
    (kind.sizes ?? [undefined]).map((size, row): Variation => ({
      sku: `${id}${place}${row}`,
      colour,
      size,
      stock: chance.chance(0.93) ? chance.between(1, 120) : 0,
    })),
  )
  const [first] = variations
  if (first && isPackaged(kind))
    return [{ ...first, stock: variations.reduce((sum, { stock }) => sum + stock, 0) }]
  return forOneVoltage.has(kind.id) ? variations.flatMap(inEachVoltage) : variations
}

/** The second voltage may sell out alone, but is never in stock without the first. */
function inEachVoltage(variation: Variation): Variation[] {
  const [low, high] = voltages
  const sku = String(Number(variation.sku) + 1)
  const stock = random(Number(sku)).chance(0.85) ? Math.ceil(variation.stock / 2) : 0
  return [
    { ...variation, voltage: low },
    { ...variation, sku, voltage: high, stock },
  ]
}
