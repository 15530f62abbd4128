import { departments } from '../catalogue/departments'
import { products } from '../catalogue/products'
import type { World } from '../world'
import { banner, page, productItem } from './blocks'
import type { BrandTone } from './brandTone'
import { campaigns } from './campaigns'
import { finalDate } from './finalDate'

const offersOf = (start: number, count: number) =>
  products
    .filter(({ centsBefore }) => centsBefore)
    .filter((_product, index) => index % 9 === start)
    .slice(0, count)

/** The home page of a brand. */
export function homePage({ colour, hot }: BrandTone, world: World, origin: string) {
  const wide = (shapes: string[], title: string, text: string) =>
    banner(origin, colour, shapes, title, text, [750, 320])
  return page('home', {
    contenttop1: {
      type: 'zemba-slideshow',
      children: campaigns.map(({ id, title, text, shapes }) => ({
        type: 'zemba-image',
        title,
        linkUrl: `hotsite/${id}`,
        ...wide(shapes, title, text),
      })),
    },
    contenttop2: {
      type: 'zemba-hot-offer',
      showcaseTitle: hot,
      finalDate: finalDate(world, 7),
      children: offersOf(0, 4).map((product) => ({
        ...productItem(product),
        finalDate: finalDate(world, 7),
      })),
    },
    contenttop3: {
      type: 'top-departamentos',
      title: 'Compre por departamento',
      link: 'menu',
      children: departments.slice(0, 8).map(({ id, title, kinds: [kind] }) => ({
        title,
        linkUrl: `categoria/${id}`,
        small: `${origin}/pictures/${kind?.picture}/${colour}.svg`,
      })),
    },
    contentmiddle1: {
      type: 'zemba-carousel',
      showcaseTitle: 'Mais vendidos da semana',
      buttonText: 'ver todos',
      buttonLink: 'hotsite/smart-friday',
      children: offersOf(1, 8).map(productItem),
    },
    contentmiddle2: {
      type: 'zemba-banner',
      titleBanner: 'Renove a sua casa',
      children: [
        {
          linkUrl: 'hotsite/semana-da-casa',
          ...wide(['bed', 'wardrobe'], 'Casa nova', 'tudo para o seu quarto'),
        },
      ],
    },
    contentmiddle3: { type: 'home-richrelevance', placementId: 'home_page.rr1' },
    contentmiddle4: {
      type: 'cross-cupom',
      coupon: 'VOLTE30',
      title: 'R$ 30 de desconto na primeira compra',
      backgroundColor: `#${colour}`,
      isFirstLaunch: 'sim',
    },
    contentmiddle5: {
      type: 'zemba-carousel',
      showcaseTitle: 'Para a sua cozinha',
      children: products
        .filter(({ department }) => department.id === 'eletroportateis')
        .slice(0, 8)
        .map(productItem),
    },
    contentbottom1: { type: 'home-richrelevance', placementId: 'home_page.rr2' },
  })
}
