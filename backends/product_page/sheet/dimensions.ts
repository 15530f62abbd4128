import type { Product } from '../../catalogue/products'

type Size = [height: number, width: number, depth: number]

/** The sizes of furniture, in centimetres. */
const sizes: Record<string, Size> = {
  sofas: [96, 180, 92],
  'guarda-roupas': [214, 136, 48],
  mesas: [78, 120, 80],
  cadeiras: [118, 62, 60],
  colchoes: [28, 138, 188],
  luminarias: [46, 22, 22],
  estantes: [180, 70, 30],
  poltronas: [92, 74, 78],
}
/** Centimetres for each seat, door or chair that the product's name counts. */
const perPiece: Record<string, number> = { sofas: 58, 'guarda-roupas': 42, mesas: 14 }

/** The product's dimensions; undefined for anything but furniture. */
export function dimensionsOf({ kind, version }: Pick<Product, 'kind' | 'version'>) {
  const [height, width, depth] = sizes[kind.id] ?? []
  if (!height || !width || !depth) return undefined
  const [, across, along] = /(\d+)x(\d+)cm/.exec(version) ?? []
  if (across && along) return { height, width: Number(across), depth: Number(along) }
  const pieces = Number(/^\D*(\d+) /.exec(version)?.[1] ?? 2)
  return { height, width: width + (pieces - 2) * (perPiece[kind.id] ?? 0), depth }
}
