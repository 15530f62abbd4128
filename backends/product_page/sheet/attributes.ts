/*
 * Composes a product's technical sheet as one group of named properties. The details come from
 * book data or the maker and line, from patterns matched against the name, from tyre, vehicle and
 * furniture measures, and from texts shared by a kind or department. These sources may leave a
 * value undefined, because attributesOf drops details without one at the end.
 */
import { bookOf } from '../../catalogue/books'
import type { Product } from '../../catalogue/products'
import { isAssorted } from '../../catalogue/traits'
import { codesFitting } from '../../catalogue/vehicles'
import { dimensionsOf } from './dimensions'
import { usualDetails } from './usualDetails'

type Detail = [name: string, value?: string | string[]]

/** Details that can be read from a product's name. */
const told: [pattern: RegExp, name: string][] = [
  [/(\d+GB) \d+(?:GB|TB)/, 'Memória RAM'],
  [/(\d+(?:GB|TB))(?: SSD| 4G| 5G| Wi-Fi| USB| Dual| com| Tela|$)/, 'Armazenamento'],
  [/Tela (\d+(?:[.,]\d+)?")/, 'Tamanho da tela'],
  [/^Smart TV.*? (\d+")/, 'Tamanho da tela'],
  [/(HD|Full HD|4K Ultra HD|QLED 4K)(?: |$)/, 'Resolução'],
  [/Câmera (\d+MP)/, 'Câmera'],
  [/(\d+(?:,\d+)?L)(?: |$)/, 'Capacidade'],
  [/(\d+W)(?: |$)/, 'Potência'],
  [/(\d+ BTUs)/, 'Capacidade de refrigeração'],
  [/(\d+(?:,\d+)?(?:kg|g|ml))(?: |$)/, 'Conteúdo'],
  [/(\d+ (?:Peças|Unidades|Folhas))/, 'Quantidade'],
  [/(\d+ Lugares)/, 'Lugares'],
  [/(\d+ Portas)/, 'Portas'],
  [/(\d+ Bocas)/, 'Bocas'],
  [/(\d+ Marchas)/, 'Marchas'],
  [/(\d+ a \d+ Jogadores)/, 'Jogadores'],
  [/(\d+ Pessoas)/, 'Acomoda'],
]

/** The technical sheet of a product: general details first, then those from its name and its department. */
export function attributesOf(product: Product) {
  const { maker, line, name, department, kind } = product
  // This order is the order on the sheet. It matters elsewhere too, since recommendedProduct shows
  // just the first property on its card. A kind's usual details replace those of its department;
  // the two are not merged.
  const details: Detail[] = [
    ...(bookDetails(product) ?? [
      ['Marca', maker],
      ['Modelo', isAssorted(product) ? 'Sortido' : line],
    ]),
    ...told.map(([pattern, title]): Detail => [title, pattern.exec(name)?.[1]]),
    ...tyreDetails(product),
    ...fitDetails(product),
    ...measureDetails(product),
    ...(usualDetails[kind.id] ?? usualDetails[department.id] ?? []),
  ]
  // The place is counted before empty details are dropped, so ids can have gaps: if the third
  // detail has no value, they end in 1, 2 and 4. Adding a source in the middle changes the ids
  // after it.
  const properties = details.flatMap(([title, value = ''], place) => {
    const values = [value].flat()
    if (!values[0]) return []
    return [{ id: `${kind.id}-${place + 1}`, name: title, value: values.join(', '), values }]
  })
  return [{ name: 'Informações técnicas', properties }]
}

function bookDetails({ kind, line, maker, hardCover }: Product): Detail[] | undefined {
  const book = bookOf(line)
  // The line must be a known book and the kind must be drawn as one. Otherwise undefined makes
  // attributesOf fall back to brand and model.
  if (!book || kind.picture !== 'book') return undefined
  return [
    ['Encadernação', hardCover ? 'Capa Dura' : 'Brochura'],
    ['Título', line],
    ['Autor(a)', book.authors],
    ['Editora', maker],
    ['Número de páginas', String(book.pages)],
    ['Assunto', book.subject],
  ]
}

/** The size of a tyre, such as 175/65R14 82T. */
const tyreMeasure = ({ version }: Pick<Product, 'version'>) =>
  /(\d{3})\/(\d{2})R(\d{2}) (\d{2,3})([A-Z])/.exec(version)

function tyreDetails(product: Product): Detail[] {
  // For 175/65R14 82T, text is the whole match and its first word, 175/65R14, is the measure; the
  // groups give 175 mm, 65%, rim 14, load 82 and speed T. Without a match all six values are empty
  // and the sheet shows none of them.
  const [text = '', width, profile, rim, load, speed] = tyreMeasure(product) ?? []
  return [
    ['Medida', text.split(' ')[0]],
    ['Largura do pneu', width && `${width} mm`],
    ['Perfil', profile && `${profile}%`],
    ['Aro', rim],
    ['Índice de carga', load],
    ['Índice de velocidade', speed],
  ]
}

/**
 * Tyres never list vehicle codes here, whatever codesFitting finds for them.
 */
const fitDetails = (product: Product): Detail[] => [
  ['Código FIPE', product.kind.id === 'pneus' ? undefined : codesFitting(product)],
]

function measureDetails(product: Product): Detail[] {
  // Anything but furniture has no size, and so no such line. A table whose version starts with "4
  // " and gives no measures in centimetres gets 120 + 2 x 14 = 148 for its width, shown as 78 x
  // 148 x 80 cm.
  const size = dimensionsOf(product)
  return [['Medidas (A x L x P)', size && `${size.height} x ${size.width} x ${size.depth} cm`]]
}
