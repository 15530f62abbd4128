/*
 * Puts together the home page of one brand from its tone, the catalogue and the campaigns. The
 * function works out what several blocks depend on, such as the order of campaigns and the end of
 * the day, and then lists the blocks by position. Some blocks are written out here, and others
 * come from helpers that receive the whole edition. The brand changes the page through its tone
 * (slide size, first campaign, favourite department) and, in one place, by its name. The shortcuts
 * and styles at the end are fixed content that the function turns into blocks.
 */
import { lastHours, mixedOffers } from '../catalogue/dailyDeals'
import { departments } from '../catalogue/departments'
import { discounted } from '../catalogue/products'
import { page, productItem } from './blocks'
import { campaigns } from './campaigns'
import { couponBlock } from './couponBlock'
import type { Tint } from './drawings'
import type { Edition } from './edition'
import { endOfDay } from './finalDate'
import { accountLinks, personalBanner, topDepartments } from './homeLinks'
import { interests } from './interests'

/**
 * Keeps the order of `discounted`, and gives an empty list for a department without discounts.
 */
const inDepartment = (id: string) => discounted.filter(({ department }) => department.id === id)

/** The home page of a brand. */
export function homePage(edition: Edition) {
  // `edition` stays whole as well, because `topDepartments`, `accountLinks` and `personalBanner`
  // take it as their argument.
  const { tone, draw, world } = edition
  // `first` is the id of a campaign and `favourite` the id of a department. Both also become part
  // of links, so they have to match the ids in those lists exactly.
  const { colour, hot, first, favourite } = tone
  // An id that matches no campaign gives -1. The slices below then start with the last campaign
  // and still include each one once.
  const start = campaigns.findIndex(({ id }) => id === first)
  // Rotates the campaigns so that the brand's own comes first and the rest keep their order: with
  // five campaigns and a start of 2, the order is 2, 3, 4, 0, 1. `slice` copies, so the shared
  // list stays as it is for other brands.
  const running = [...campaigns.slice(start), ...campaigns.slice(0, start)]
  // Needed for the title in the heading of `contentmiddle5`, whose products and link use the same
  // id. A new favourite therefore has to be in `departments`.
  const shelf = departments.find(({ id }) => id === favourite)
  // Worked out once, so that the hot offer and each product in it count down to the same moment.
  const ends = endOfDay(world)
  // Returns an address, not a block. The suffix starts a query string, so the address from
  // `draw.banner` must not already contain one.
  const poster = (shapes: string[], title: string, text: string) =>
    draw.banner(shapes, title, text, { size: [600, 500] }).big + '?ground=none'
  // Returns a whole image block for half a row. Callers spread it and add the link themselves.
  const half = (shape: string, title: string, text: string, tint: Tint) =>
    draw.picture([shape], title, text, { tint, size: [400, 400] })

  // The first coupon is written out because `couponBlock` marks its cards as not for the first
  // launch and has no fields for the two modal posters. For brands other than "ovrana" the
  // condition is false, and spreading false adds nothing, so `contenttop8` is absent rather than
  // undefined.
  return page('home', {
    contenttop1: {
      type: 'zemba-slideshow',
      children: running.map(({ id, title, text, shapes }) => ({
        ...draw.picture(shapes, title, text, { size: tone.slides }),
        linkUrl: `hotsite/${id}`,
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
        small: draw.product(shape),
        meta: { small: { width: 600, height: 600 } },
      })),
    },
    contenttop3: {
      type: 'zemba-hot-offer',
      showcaseTitle: hot,
      finalDate: ends,
      children: lastHours.map((product) => ({ ...productItem(product), finalDate: ends })),
    },
    contenttop4: topDepartments(edition),
    contenttop5: {
      type: 'cross-cupom',
      coupon: 'CHEGUEI30',
      title: 'R$ 30 de desconto na primeira compra',
      image: draw.banner(['bag', 'shoe'], ' ', ' ', { size: [240, 120] }).big + '?ground=none',
      backgroundColor: `#${colour}`,
      isFirstLaunch: 'sim',
      modalTopImageUrl: poster(['bag'], 'Boas-vindas!', 'um presente para você'),
      modalBottomImageUrl: poster(['shoe'], 'R$ 30 off', 'na primeira compra'),
    },
    contenttop6: { type: 'zemba-login' },
    ...(edition.brand === 'ovrana' && { contenttop8: { type: 'kelm-offer-banner' } }),
    contenttop9: couponBlock(draw, {
      coupon: 'VOLTE30',
      title: 'R$ 30 de volta',
      text: 'a partir de R$ 199',
      shapes: ['bag', 'shoe'],
      colour,
      imageLink: 'hotsite/cupons-e-ofertas',
      infoText: 'ver todos os cupons',
      infoLink: 'hotsite/cupons-e-ofertas',
    }),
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
        { ...half('shoe', 'Moda', 'até 50% off', 'rose'), linkUrl: 'categoria/moda' },
        { ...half('bike', 'Esporte', 'frete grátis', 'green'), linkUrl: 'categoria/esporte' },
        { ...half('perfume', 'Beleza', 'leve 3, pague 2', 'brown'), linkUrl: 'categoria/beleza' },
        { ...half('stroller', 'Bebês', 'enxoval completo', 'blue'), linkUrl: 'categoria/bebes' },
      ],
    },
    contentmiddle3: { type: 'home-richrelevance', placementId: 'home_page.rr1' },
    contentmiddle4: {
      type: 'zemba-banner',
      titleBanner: 'Renove a sua casa',
      children: [
        {
          linkUrl: 'hotsite/semana-da-casa',
          ...draw.banner(['bed', 'wardrobe'], 'Casa nova', 'tudo para o seu quarto'),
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
        imgCover: draw.banner(shapes, title, 'inspire-se', { size: [746, 200] }).big,
        children: links.map(([linkName, linkUrl, shape]) => ({
          linkName,
          linkUrl,
          linkImg: draw.cutout(shape),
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
    contentmiddle9: { type: 'home-richrelevance', placementId: 'home_page.rr3' },
    contentbottom1: { type: 'home-richrelevance', placementId: 'home_page.rr2' },
    contentbottom2: { type: 'zemba-qarvads-media-display', title: 'home-rodape', ratio: '3.1' },
    contentbottom3: accountLinks(edition),
    contentbottom4: personalBanner(edition),
    contentbottom5: interests,
  })
}

/**
 * The three parts are all strings, so the compiler does not notice when two are swapped; keep to
 * the order title, link, shape.
 */
type Shortcut = readonly [title: string, link: string, shape: string]
/**
 * Shown in this order in the second block of the home. Each shape is drawn as a product in the
 * brand's colour, since no tint is passed. The links are paths without a scheme, so the same list
 * serves every brand.
 */
const shortcuts: Shortcut[] = [
  ['Oferta do dia', 'hotsite/oferta-do-dia', 'bag'],
  ['Cartão', 'hotsite/cartao', 'card'],
  ['Presentes', 'hotsite/guia-de-presentes', 'teddy'],
  ['Celulares', 'categoria/celulares', 'phone'],
  ['TVs', 'categoria/tv-e-video', 'tv'],
  ['Casa', 'categoria/moveis', 'sofa'],
  ['Pet', 'hotsite/semana-pet', 'petbed'],
  ['Livros', 'categoria/livros', 'book'],
  ['Jogos', 'hotsite/jogue-e-descubra', 'gift'],
  ['Descubra', 'hotsite/para-descobrir', 'glasses'],
  ['Sua opinião', 'hotsite/sua-opiniao', 'presenter'],
]

/**
 * `shapes` are drawn together on the cover's banner, while the shape in each of the `links`
 * becomes a cutout of its own. `link` is where the cover's button leads.
 */
type Style = { title: string; text: string; link: string; shapes: string[]; links: Shortcut[] }
/**
 * In both styles the button opens a whole department and the links open kinds within it, so their
 * paths begin with the style's own `link`. Keep this when adding a style, so that button and links
 * stay on one subject.
 */
const styles: Style[] = [
  {
    title: 'Casa aconchegante',
    text: 'Madeira clara, tecidos macios e luz baixa para receber quem você ama.',
    link: 'categoria/moveis',
    shapes: ['sofa'],
    links: [
      ['Sofás', 'categoria/moveis/sofas', 'sofa'],
      ['Mesas', 'categoria/moveis/mesas', 'table'],
      ['Camas', 'categoria/moveis/colchoes', 'bed'],
    ],
  },
  {
    title: 'Cozinha de chef',
    text: 'Equipamentos que deixam o dia a dia mais rápido e o domingo mais gostoso.',
    link: 'categoria/eletroportateis',
    shapes: ['coffee'],
    links: [
      ['Cafeteiras', 'categoria/eletroportateis/cafeteiras', 'coffee'],
      ['Fritadeiras', 'categoria/eletroportateis/fritadeiras', 'fryer'],
      ['Liquidificadores', 'categoria/eletroportateis/liquidificadores', 'blender'],
    ],
  },
]
