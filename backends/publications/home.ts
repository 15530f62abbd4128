import { departments } from '../catalogue/departments'
import { products } from '../catalogue/products'
import { banner, page, productItem } from './blocks'
import { campaigns } from './campaigns'
import type { Edition } from './edition'
import { finalDate } from './finalDate'

const discounted = products.filter(({ centsBefore }) => centsBefore)
const inDepartment = (id: string) => discounted.filter(({ department }) => department.id === id)

/** Offers from all over the shop: of each department the one at a place. */
const mixedOffers = (place: number, count: number) =>
  departments.flatMap(({ id }) => inDepartment(id)[place] ?? []).slice(0, count)

/** The home page of a brand. */
export function homePage({ tone, world, origin }: Edition) {
  const { colour, hot, first, favourite } = tone
  const start = campaigns.findIndex(({ id }) => id === first)
  const running = [...campaigns.slice(start), ...campaigns.slice(0, start)]
  const shelf = departments.find(({ id }) => id === favourite)
  const ends = finalDate(world, 7)
  const wide = (shapes: string[], title: string, text: string) =>
    banner(origin, colour, shapes, title, text, [750, 320])
  const poster = (shapes: string[], title: string, text: string) =>
    banner(origin, colour, shapes, title, text, [600, 500]).big + '?ground=none'
  const half = (shapes: string[], title: string, text: string, ground: string) =>
    banner(origin, ground, shapes, title, text, [400, 400])

  return page('home', {
    contenttop1: {
      type: 'zemba-slideshow',
      children: running.map(({ id, title, text, shapes }) => ({
        type: 'zemba-image',
        title,
        linkUrl: `hotsite/${id}`,
        ...banner(origin, colour, shapes, title, text, tone.slides),
      })),
    },
    contenttop2: {
      type: 'zemba-image-carousel',
      itemsToShowMobile: '4.5',
      showTitles: 'sim',
      ignoreScrollbar: 'true',
      children: shortcuts.map(([title, linkUrl, shape]) => ({
        type: 'zemba-image',
        title,
        linkUrl,
        small: `${origin}/pictures/${shape}/${colour}.svg`,
      })),
    },
    contenttop3: {
      type: 'zemba-hot-offer',
      showcaseTitle: hot,
      finalDate: ends,
      children: mixedOffers(0, 4).map((product) => ({ ...productItem(product), finalDate: ends })),
    },
    contenttop4: {
      type: 'top-departamentos',
      title: 'Compre por departamento',
      link: 'menu',
      children: departments.slice(0, 8).map(({ id, title, kinds: [kind] }) => ({
        title,
        linkUrl: `categoria/${id}`,
        small: `${origin}/pictures/${kind?.picture}/${colour}.svg`,
      })),
    },
    contenttop5: {
      type: 'cross-cupom',
      coupon: 'CHEGUEI30',
      title: 'R$ 30 de desconto na primeira compra',
      backgroundColor: `#${colour}`,
      isFirstLaunch: 'sim',
      modalTopImageUrl: poster(['bag'], 'Boas-vindas!', 'um presente para você'),
      modalBottomImageUrl: poster(['shoe'], 'R$ 30 off', 'na primeira compra'),
    },
    contentmiddle1: {
      type: 'zemba-carousel',
      showcaseTitle: 'Mais vendidos da semana',
      buttonText: 'ver todos',
      buttonLink: `hotsite/${first}`,
      children: mixedOffers(1, 10).map(productItem),
    },
    contentmiddle2: {
      type: 'zemba-grid',
      xs: 'Padrão',
      numberOfColumns: 'Grande',
      options: 'Espaçamento Interno, Espaçamento Lateral App, Bordas Arredondadas',
      children: [
        {
          type: 'zemba-image',
          linkUrl: 'categoria/moda',
          ...half(['shoe'], 'Moda', 'até 50% off', 'b8326e'),
        },
        {
          type: 'zemba-image',
          linkUrl: 'categoria/esporte',
          ...half(['bike'], 'Esporte', 'frete grátis', '1f7a4d'),
        },
        {
          type: 'zemba-image',
          linkUrl: 'categoria/beleza',
          ...half(['perfume'], 'Beleza', 'leve 3, pague 2', '8a5a2b'),
        },
        {
          type: 'zemba-image',
          linkUrl: 'categoria/bebes',
          ...half(['stroller'], 'Bebês', 'enxoval completo', '2b6f9e'),
        },
      ],
    },
    contentmiddle3: { type: 'home-richrelevance', placementId: 'home_page.rr1' },
    contentmiddle4: {
      type: 'zemba-banner',
      titleBanner: 'Renove a sua casa',
      children: [
        {
          linkUrl: 'hotsite/semana-da-casa',
          ...wide(['bed', 'wardrobe'], 'Casa nova', 'tudo para o seu quarto'),
        },
      ],
    },
    contentmiddle5: {
      type: 'zemba-carousel',
      showcaseTitle: `Novidades em ${shelf?.title}`,
      buttonText: 'ver todos',
      buttonLink: `categoria/${favourite}`,
      children: inDepartment(favourite).slice(0, 10).map(productItem),
    },
    contentmiddle6: {
      type: 'zemba-select-showcase',
      publicationTitle: 'Qual é o seu estilo?',
      children: styles.map(({ title, text, link, shapes, links }) => ({
        type: 'zemba-select-showcase-cover',
        coverTitle: title,
        coverDescription: text,
        coverBtnText: 'ver tudo',
        coverUrl: link,
        imgCover: banner(origin, colour, shapes, title, 'inspire-se', [746, 200]).big,
        children: links.map(([linkName, linkUrl, shape]) => ({
          linkName,
          linkUrl,
          linkImg: `${origin}/pictures/${shape}/${colour}.svg`,
        })),
      })),
    },
    contentmiddle7: {
      type: 'zemba-vitrine',
      viewType: 'grid',
      shelfTitle: 'Os mais procurados',
      content: 'notebook',
      limit: 4,
      seeMoreLink: 'categoria/informatica',
    },
    contentmiddle8: { type: 'zemba-banner-live-product', crmkey: 'tv-ao-vivo' },
    contentbottom1: { type: 'home-richrelevance', placementId: 'home_page.rr2' },
    contentbottom2: { type: 'zemba-qarvads-media-display', title: 'home-rodape', ratio: '3.1' },
  })
}

type Shortcut = readonly [title: string, link: string, shape: string]
const shortcuts: Shortcut[] = [
  ['Oferta do dia', 'hotsite/oferta-do-dia', 'bag'],
  ['Cartão', 'hotsite/cartao', 'card'],
  ['Presentes', 'hotsite/guia-de-presentes', 'teddy'],
  ['Celulares', 'categoria/celulares', 'phone'],
  ['TVs', 'categoria/tv-e-video', 'tv'],
  ['Casa', 'categoria/moveis', 'sofa'],
  ['Pet', 'hotsite/semana-pet', 'petbed'],
  ['Livros', 'categoria/livros', 'book'],
]

type Style = { title: string; text: string; link: string; shapes: string[]; links: Shortcut[] }
const styles: Style[] = [
  {
    title: 'Casa aconchegante',
    text: 'Madeira clara, tecidos macios e luz baixa para receber quem você ama.',
    link: 'categoria/moveis',
    shapes: ['sofa'],
    links: [
      ['Sofás', 'categoria/moveis', 'sofa'],
      ['Mesas', 'categoria/moveis', 'table'],
      ['Camas', 'categoria/moveis', 'bed'],
    ],
  },
  {
    title: 'Cozinha de chef',
    text: 'Equipamentos que deixam o dia a dia mais rápido e o domingo mais gostoso.',
    link: 'categoria/eletroportateis',
    shapes: ['coffee'],
    links: [
      ['Cafeteiras', 'categoria/eletroportateis', 'coffee'],
      ['Fritadeiras', 'categoria/eletroportateis', 'fryer'],
      ['Liquidificadores', 'categoria/eletroportateis', 'blender'],
    ],
  },
]
