import type { Product } from './products'

/** The numbers by which the app knows some categories. */
const numbers: Record<string, string> = {
  celulares: '229187',
  livros: '309573',
  moveis: '228740',
  sofas: '444385',
  beleza: '228926',
  maquiagem: '291086',
  bebes: '226940',
  fraldas: '272808',
  mamadeiras: '314064',
  vinhos: '299777',
  digitais: '487553',
  'creditos-para-jogos': '501375',
  automotivo: '226855',
  pneus: '267052',
}
export const numberOf = (id: string) => numbers[id] ?? id

/** The category for a number; the number itself if it is unknown. */
export const categoryOf = (number: string) =>
  Object.keys(numbers).find((id) => numbers[id] === number) ?? number

type Category = { id: string; name: string; url: string }
/** Categories with a further level, and the subcategory that all of their products belong to. */
const parts: Record<string, Omit<Category, 'url'>> = {
  maquiagem: { id: '291544', name: 'Lábios' },
  pneus: { id: '267020', name: 'Pneus para carros' },
}

export const crumb = ({ id, title }: { id: string; title: string }) => ({ id: numberOf(id), name: title })

/** The path of a product's categories, from its department on. */
export function categoriesOf({ department, kind }: Pick<Product, 'department' | 'kind'>): Category[] {
  const path = `/categoria/${department.id}`
  const part = parts[kind.id]
  return [
    { ...crumb(department), url: path },
    { ...crumb(kind), url: `${path}/${kind.id}` },
    ...(part ? [{ ...part, url: `${path}/${kind.id}` }] : []),
  ]
}
