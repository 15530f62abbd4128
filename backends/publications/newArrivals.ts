/*
 * Assembles one long page of new products, slot by slot, from the catalogue, the edition's
 * drawings and a few fixed texts. Two local helpers shape the items that recur, launch for slides
 * about a product and square for furniture pictures, while homeInSteps and phoneChooser deliver
 * complete blocks of their own. The catalogue is read by position within a department, so the
 * order of products there decides what appears here. Both countdowns get their end from finalDate
 * and the edition's world.
 */
import { products, productsOf, type Product } from '../catalogue/products'
import { page, productItem } from './blocks'
import type { Tint } from './drawings'
import type { Edition } from './edition'
import { finalDate } from './finalDate'
import { homeInSteps } from './homeInSteps'
import { phoneChooser } from './phoneChooser'

/** New products, on a page that uses the types of blocks missing from the gift guide. */
export function newArrivalsPage({ draw, world }: Edition) {
  // These are called as plain functions from here on, detached from draw, so they must not depend
  // on being called as its methods.
  const { picture, scene, tiles } = draw
  // Accepts undefined because the callers pick a product by index, and a short department may have
  // nothing there: productsOf('celulares')[4] needs at least five phones. The slide is then still
  // made, with the drawing of a bag and without a product id. The kind's picture is drawn as a
  // scene with no text in it, as the tag is sent separately in tagText.
  const launch = (product: Product | undefined, tagText: string, tint: Tint) => ({
    type: 'zemba-product-banner',
    productId: product?.id,
    backgroundImage: scene([product?.kind.picture ?? 'bag'], { tint, size: [750, 536] }),
    tagText,
    crmkey: `lancamento-${product?.kind.id}`,
  })
  // The shape chooses the drawing and the kind chooses the link, and the two may differ: the 'bed'
  // square leads to categoria/moveis/colchoes. The department is fixed, so this helper suits
  // furniture alone. The link is written after the spread and so replaces one that the picture
  // might bring.
  const square = (shape: string, title: string, text: string, tint: Tint, kind: string) => ({
    ...picture([shape], title, text, { tint, size: [400, 400] }),
    linkUrl: `categoria/moveis/${kind}`,
  })
  // The slideshow includes one product whose variations are all out of stock, or is a slide
  // shorter if there is none. In contenttop7, three products are taken and the first alone gets an
  // href; for the others it is undefined, which JSON leaves out. Slices skip the start of a
  // department: slice(6, 12) shows the seventh to the twelfth product, and fewer if the department
  // is smaller. In contentmiddle7 the type follows the spread, so it holds whatever the picture
  // contains. Grid options come both as a list and as one comma-separated string.
  return page('vitrine-de-novidades', {
    contenttop1: {
      type: 'zemba-slideshow',
      children: [
        launch(productsOf('celulares')[4], 'Lançamento', 'blue'),
        { ...launch(productsOf('tv-e-video')[3], 'Chegou agora', 'rose'), tagBackgroundColor: '#222222' },
        ...products
          .filter(({ variations }) => variations.every(({ stock }) => !stock))
          .slice(0, 1)
          .map(productItem),
        {
          type: 'banner-card',
          mainTitle: 'Som novo, dinheiro de volta',
          topInfo: 'em toda a linha de áudio',
          highlightedInfo: 'pague com a carteira',
          image: draw.product('headphone'),
          ivu: '10%',
          url: 'categoria/celulares/fones',
        },
      ],
    },
    contenttop2: {
      type: 'zemba-image-carousel',
      itemsToShowMobile: '4.5',
      showTitles: 'sim',
      whiteBackground: 'não',
      ignoreScrollbar: 'true',
      children: tiles(6, 8),
    },
    contenttop3: {
      type: 'zemba-hot-offer',
      finalDate: finalDate(world, 26),
      timerBackgroundColor: '#222222',
      timerColor: '#ffd400',
      children: productsOf('eletroportateis').slice(6, 12).map(productItem),
    },
    contenttop4: {
      type: 'zemba-grid',
      xs: '2',
      options: ['Espaçamento Interno', 'Espaçamento Lateral App', 'Espaçamento Externo'],
      children: [
        {
          type: 'zemba-banner',
          title: 'Para a sala',
          titlePosition: 'Top',
          titleAlign: 'Esquerda',
          children: [square('sofa', 'Sofás', 'novas cores', 'brown', 'sofas')],
        },
        {
          type: 'zemba-banner',
          title: 'Para o quarto',
          titlePosition: 'Top',
          titleAlign: 'Esquerda',
          children: [square('bed', 'Camas', 'box e baú', 'blue', 'colchoes')],
        },
        {
          ...square('lamp', 'Luz', 'quente ou fria', 'rose', 'luminarias'),
          imageOptions: 'borda arredondada',
        },
        {
          ...square('shelf', 'Estantes', 'sob medida', 'green', 'estantes'),
          imageOptions: 'borda arredondada',
        },
      ],
    },
    contenttop5: {
      type: 'zemba-navigation',
      title: 'Acabaram de chegar',
      children: [{ type: 'zemba-navigation', children: tiles(0, 5) }],
    },
    contenttop6: {
      type: 'zemba-navigation',
      children: [
        {
          type: 'zemba-navigation',
          title: 'Novidades por departamento',
          children: tiles(5, 6).map((tile) => ({ ...tile, titleBanner: tile.title })),
        },
      ],
    },
    contenttop7: {
      type: 'zemba-navigation',
      viewType: 'grid',
      children: productsOf('informatica')
        .slice(2, 5)
        .map((product, index) => ({
          ...productItem(product),
          href: index ? undefined : 'hotsite/volta-as-aulas',
        })),
    },
    contenttop8: {
      type: 'zemba-product-grid',
      children: productsOf('beleza')
        .slice(3, 8)
        .map((product) => ({ ...productItem(product), crmkey: `beleza-${product.id}` })),
    },
    contenttop9: homeInSteps(draw),
    contentmiddle1: phoneChooser(draw),
    contentmiddle2: {
      type: 'zemba-media-banner',
      bannerTitle: 'Ouça antes de comprar',
      bannerDescription: 'Os lançamentos de áudio estão em demonstração em mais de 200 lojas.',
      titleColor: 'white',
      descriptionColor: 'white',
      bgColor: '#222222',
      bgImageMobile: scene([], { tint: 'blue', size: [600, 800] }),
      productImage: draw.cutout('speaker', 'rose'),
      buttonText: 'ver os lançamentos',
      buttonLink: 'categoria/celulares/fones',
    },
    contentmiddle3: {
      type: 'zemba-grid',
      xs: 'Padrão',
      numberOfColumns: 'Grande',
      options: 'Espaçamento Interno, Espaçamento Lateral App',
      children: [
        {
          ...picture(['stroller'], 'Bebês', 'enxoval', { tint: 'rose', size: [400, 627] }),
          linkUrl: 'categoria/bebes',
        },
        {
          type: 'zemba-grid',
          xs: '1',
          children: [
            {
              ...picture(['teddy'], 'Brinquedos', 'de 0 a 3', { tint: 'brown', size: [400, 300] }),
              linkUrl: 'categoria/brinquedos',
            },
            {
              ...picture(['carseat'], 'Cadeirinhas', 'até 36 kg', { tint: 'green', size: [400, 300] }),
              linkUrl: 'categoria/bebes',
            },
          ],
        },
      ],
    },
    contentmiddle4: {
      type: 'zemba-grid',
      xs: 'Padrão',
      numberOfColumns: 'Pequeno',
      options: ['Espaçamento Lateral App', 'Bordas Arredondadas', 'Sem Espaçamento Vertical Interno'],
      children: tiles(8, 8),
    },
    contentmiddle5: {
      type: 'zemba-grid',
      xs: '1',
      children: [{ type: 'zemba-navigation', children: tiles(0, 6) }],
    },
    contentmiddle6: {
      type: 'zemba-navigation',
      viewType: 'fullSlideShow',
      children: [
        {
          ...picture(['bike'], 'Pedale mais', 'bicicletas de aro 29', { tint: 'blue', size: [750, 395] }),
          linkUrl: 'categoria/esporte',
        },
        {
          ...picture(['tent'], 'Durma fora', 'barracas para quatro', { tint: 'green', size: [750, 395] }),
          linkUrl: 'categoria/esporte',
        },
      ],
    },
    contentmiddle7: {
      ...picture(['grill', 'cap'], 'Verão no quintal', 'churrasqueiras e mais', { tint: 'green' }),
      type: 'zemba-image',
      linkUrl: 'categoria/ferramentas',
    },
    contentmiddle8: {
      type: 'zemba-banner-timer',
      children: [
        {
          ...picture(['gamepad'], 'Pré-venda', 'só até amanhã', { tint: 'rose' }),
          linkUrl: 'categoria/brinquedos',
        },
        { type: 'zemba-timer', finalDate: finalDate(world, 20) },
      ],
    },
    contentmiddle9: { type: 'zemba-qarvads-media-display', title: 'novidades-meio', ratio: '3.1' },
    contentbottom1: {
      type: 'zemba-content',
      cardColor: 'branco',
      children: [
        {
          type: 'zemba-grid',
          xs: '1',
          children: [
            {
              type: 'zemba-faq',
              faqTitle: 'Quando chega a pré-venda?',
              faqText: 'No dia do lançamento, ou antes. Você acompanha tudo em "meus pedidos".',
            },
            {
              type: 'zemba-faq',
              faqTitle: 'E se eu desistir?',
              faqText: 'Você tem sete dias depois de receber para devolver, sem custo.',
            },
          ],
        },
      ],
    },
  })
}
