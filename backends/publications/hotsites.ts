/*
 * Turns a campaign or a category path into a map of named slots that page wraps under an id. The
 * campaign page takes its shelf from products of its department that have a centsBefore, eight at
 * most, and leaves the grid to the app by sending the department as categoryId. The category page
 * first resolves its path to a department and kind, draws a banner from them, and then adds a
 * contentmiddle1 block when the department, category or path calls for one; the small builders at
 * the end supply some of those blocks.
 */
import { departments } from '../catalogue/departments'
import { products } from '../catalogue/products'
import { page, productItem } from './blocks'
import type { Campaign } from './campaigns'
import type { Drawings } from './drawings'
import type { Edition } from './edition'

/** A campaign's page: its banner, a shelf, and a grid of its department's products. */
export const campaignPage = ({ draw }: Edition, { id, title, text, shapes, department }: Campaign) =>
  page(id, {
    contenttop1: {
      type: 'zemba-banner',
      children: [{ title, ...draw.banner(shapes, title, text) }],
    },
    contentmiddle1: {
      type: 'zemba-carousel',
      showcaseTitle: 'Selecionados para você',
      children: products
        .filter((product) => product.department.id === department && product.centsBefore)
        .slice(0, 8)
        .map(productItem),
    },
    hotsiteconfig: { type: 'hotsite-config', categoryId: department },
  })

/** The blocks above a category's products. */
export function categoryPage({ draw, brand }: Edition, path: string) {
  const ids = path.split('/')
  // Whole path segments are compared, in any position, so 'categoria/moveis/sofas' finds 'moveis'
  // whatever comes before it.
  const department = departments.find(({ id }) => ids.includes(id))
  // Falls back to the department's first kind when the path names none, so the banner still has a
  // picture to draw. A department without kinds leaves this undefined, and the next line then
  // gives up on the page.
  const kind = department?.kinds.find(({ id }) => ids.includes(id)) ?? department?.kinds[0]
  if (!department || !kind) return undefined
  // The chosen kind goes first and the Set drops repeated pictures. With kinds drawn as bed, lamp
  // and sofa, and sofa chosen, the list is sofa, bed, lamp, and the banner gets sofa and bed.
  const shapes = [...new Set([kind, ...department.kinds].map(({ picture }) => picture))].slice(0, 2)
  // The kind may be the fallback from above, so its title is used only if the path really names
  // it.
  const title = ids.includes(kind.id) ? kind.title : department.title
  // The conditional spreads below share the key contentmiddle1: a condition that fails adds
  // nothing, and if two hold, the later one replaces the earlier.
  return page(ids.join('-'), {
    contenttop1: {
      type: 'zemba-banner',
      children: [
        { title, ...draw.banner(shapes, title, 'os melhores preços estão aqui', { size: [750, 260] }) },
      ],
    },
    ...(ids.includes('sofas') ? { contentmiddle1: sofaFinder(draw) } : {}),
    ...(path.endsWith('/automotivo') ? { contentmiddle1: { type: 'garage' } } : {}),
    ...(department.id === 'brinquedos' ? { contentmiddle1: toysFinder(draw) } : {}),
    ...(department.id === 'livros' && brand.startsWith('teka') ? { contentmiddle1: bookGame(draw) } : {}),
    ...(department.id === 'beleza'
      ? { contentmiddle1: { type: 'category-richrelevance', placementId: 'category_page.rr1' } }
      : {}),
  })
}

/** Leads to the game that finds the next book. */
const bookGame = (draw: Drawings) => ({
  type: 'zemba-banner',
  children: [
    {
      title: 'Crushes Literários',
      linkUrl: 'teka://explore?sitePage=livros',
      ...draw.banner(['book'], 'Qual é o próximo?', 'deslize e ache seu livro', { size: [750, 260] }),
    },
  ],
})

/**
 * Takes just the big picture from the banner, because this block has one image field and carries
 * its own title.
 */
const sofaFinder = (draw: Drawings) => ({
  type: 'furniture-select',
  boxTitle: 'Qual sofá é o seu?',
  mobileImg: draw.banner(['sofa', 'lamp'], 'Monte a sua sala', 'escolha em três toques', { size: [750, 300] })
    .big,
  aggregationsWhitelist: ['variation', 'price_salessolution', 'manufacturer.slug'],
})

const toysFinder = (draw: Drawings) => ({
  type: 'zemba-toys-filter',
  topTitle: 'Encontre o brinquedo ideal',
  boxTitle: 'Conte para quem é o presente',
  genderTitle: 'Para quem?',
  ageTitle: 'Qual a idade?',
  priceTitle: 'Quanto quer gastar?',
  girlImage: draw.product('doll', 'rose'),
  boyImage: draw.product('toycar', 'blue'),
  unissexImage: draw.product('blocks', 'green'),
})
