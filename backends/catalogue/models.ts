import type { Colour } from './colours'
import { words, type Department, type Kind } from './departments'
import { newerModels } from './newerModels'
import { sellers, sellersIn, type Seller } from './sellers'

/** One product of a kind: who makes it, its line and version, and the colours it comes in. */
export type Model = {
  number: number
  maker: string
  line: string
  version: string
  colours: [Colour, ...Colour[]]
  /** Whether the product's name contains the colour. */
  isColourNamed: boolean
  sellers: readonly Seller[]
  /** Maps a random number between 0 and 1 to the product's place in the kind's price range. */
  worth?: (share: number) => number
}

export const isBook = ({ picture }: Kind) => picture === 'book'

/** Products sold in a package, whose colour customers don't choose. */
const packages = new Set([
  'book',
  'boardgame',
  'bottle',
  'chocolate',
  'cream',
  'diapers',
  'perfume',
  'petfood',
  'pouch',
  'puzzle',
  'shampoo',
  'wine',
])

export const isPackaged = ({ picture }: Kind) => packages.has(picture)

/** The six models that each of the first kinds began with; kinds that came later have none. */
export function firstModelsOf(department: Department, kind: Kind, first: number) {
  const places = newerModels[kind.id] ? [0, 1, 2, 3, 4, 5] : []
  const dealers = sellersIn(department.id)
  // Sellers that don't deal in the department are replaced by others that do.
  const dealing = sellers.map((seller, place) => (dealers.includes(seller) ? seller : nth(dealers, place)))
  return places.map((index): Model => {
    const number = first + index
    const version = nth(kind.details, Math.floor(number / 2))
    const step = cheapestFirst(kind.details).indexOf(version)
    return {
      number,
      maker: nth(kind.brands, number),
      line: nth(kind.lines, number),
      version,
      colours: coloursFrom(kind, number),
      isColourNamed: kind.colours.length > 1,
      sellers: dealing,
      worth: (share) => (step + share) / kind.details.length,
    }
  })
}

/** Every line in every version. */
export function newerModelsOf(department: Department, kind: Kind, first: number) {
  const newer = newerModels[kind.id]
  const [lines, versions] = newer ? [words(newer[0]), words(newer[1])] : [kind.lines, kind.details]
  const isPackage = isPackaged(kind)
  return lines.flatMap((line, row) =>
    versions.map((version, step): Model => {
      const number = first + 10 + row * versions.length + step
      const comesIn = coloursFrom(kind, row + step)
      return {
        number,
        maker: nth(kind.brands, row),
        line,
        version,
        colours: isPackage ? [comesIn[0]] : comesIn,
        isColourNamed: !isPackage && kind.colours.length > 1,
        sellers: sellersIn(department.id),
        worth: (share) => (step + share) / versions.length,
      }
    }),
  )
}

/** Sorts versions by their first number, because more capacity or size costs more. */
const cheapestFirst = (versions: string[]) =>
  versions.toSorted((one, other) => firstNumber(one) - firstNumber(other))
const firstNumber = (text: string) => Number(/\d+/.exec(text)?.[0] ?? 0)

export function nameOf(kind: Kind, { maker, line, version, colours, isColourNamed }: Model, extras?: string) {
  const colour = isColourNamed ? [`- ${colours[0]}`] : []
  return isBook(kind)
    ? `${kind.label} ${line} - ${maker} ${version}`
    : [kind.label, maker, line, version, ...(extras ? [extras] : []), ...colour].join(' ')
}

const nth = <Item>(items: readonly Item[], index: number) => items[index % items.length] as Item

/** The kind's colours for a model, starting with another one for each index. */
function coloursFrom({ colours }: Kind, index: number): Model['colours'] {
  const first = nth(colours, index)
  return [first, ...colours.filter((colour) => colour !== first).slice(0, 2)]
}
