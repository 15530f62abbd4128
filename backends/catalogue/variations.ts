import type { Colour } from './colours'
import type { Kind } from './departments'
import { isPackaged, type Model } from './models'
import { random, type Random } from './random'

/** One thing to buy: a product in a colour, a size or for a voltage. */
export type Variation = { sku: string; colour: Colour; size?: string; voltage?: string; stock: number }

/** Kinds that are made for one voltage or the other. */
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

/** Each colour in each size. What comes in a package is one thing, whatever is printed on it. */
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

/** The second voltage sells out on its own, but isn't made any more where the first is gone. */
function inEachVoltage(variation: Variation): Variation[] {
  const [low, high] = voltages
  const sku = String(Number(variation.sku) + 1)
  const stock = random(Number(sku)).chance(0.85) ? Math.ceil(variation.stock / 2) : 0
  return [
    { ...variation, voltage: low },
    { ...variation, sku, voltage: high, stock },
  ]
}
