/*
 * Builds one long page whose blocks mix fixed texts with catalogue products and with pictures in
 * the brand's colour. The function first gathers the shared material (department tiles, a few
 * products, the slide height) and then lays it out by position. Small helpers below it shape the
 * nested blocks: tabs get ids, chooser options get a cover and a list, and the rich text is
 * assembled line by line and sent as a JSON string.
 */
import { productsOf } from '../catalogue/products'
import { page, productItem, type Item } from './blocks'
import type { Edition } from './edition'
import { endOfDay } from './finalDate'

/**
 * Takes products from the front of a department in catalogue order. A department with fewer than
 * `count` gives a shorter list, so callers have to cope with missing ones.
 */
const from = (department: string, count: number) => productsOf(department).slice(0, count)

/** A guide to gifts, which uses most types of blocks. */
export function giftGuidePage({ tone: { colour }, brand, draw, world }: Edition) {
  // The scheme of the brand's deep links.
  const app = brand.slice(0, 4)
  // `picture` can be taken off `draw` because it is a closure over the brand's colour and origin,
  // and does not use `this`.
  const { picture } = draw
  // Copies each tile's title and small picture to `linkName` and `linkImg`, the field names that
  // the links of the home's style chooser also use. One list can then serve as carousel images,
  // tab lists and chooser links. Several blocks share these objects, so changing one in place
  // would show up in the others.
  const tiles = draw.tiles(0, 9).map((tile) => ({ ...tile, linkName: tile.title, linkImg: tile.small }))
  // Chosen by place: the first two products of "celulares". Either can be undefined when the
  // department is short; the slideshow's `flatMap` then adds no slide for it.
  const [phone, watch] = from('celulares', 2)
  // Undefined when "moveis" is empty, which is why the floating offer reads `sofa?.id`: the block
  // then has no product id, but the page is still built.
  const [sofa] = from('moveis', 1)
  // One app shows a page's slideshow higher than the others.
  const slideHeight = brand === 'tekamar' ? 536 : 395
  // The tabs pass through `withId` and become "item-1" and "item-2", while the lists inside them
  // carry ids of their own. The chooser gives departments 3 to 5 to one option and 0 to 2 to the
  // other, so the two do not overlap. The image cards take eight phones and drop the first six,
  // which leaves the seventh and eighth and avoids the two in the slideshow; with seven phones one
  // card remains, and with six or fewer the grid is empty.
  return page('guia-de-presentes', {
    contenttop1: {
      type: 'zemba-slideshow',
      children: [
        {
          ...picture(['phone', 'headphone'], 'Guia de Presentes', 'ideias para todo mundo', {
            size: [750, slideHeight],
          }),
          linkUrl: `${app}://menu`,
        },
        ...[phone, watch].flatMap((product) => (product ? [productItem(product)] : [])),
        {
          type: 'banner-card',
          variant: 'horizontal',
          mainTitle: 'Para quem cozinha',
          topInfo: 'em até 12x sem juros',
          highlightedInfo: 'a partir de R$ 99',
          image: draw.product('coffee'),
          ivu: 'Sem selo',
          url: 'categoria/eletroportateis',
        },
      ],
    },
    contenttop2: {
      type: 'zemba-navigation-tabs',
      tabsTitle: 'Para quem é?',
      children: [
        {
          tabText: 'Para ela',
          title: 'Para ela',
          children: [{ _id: 'ela', type: 'zemba-navigation-tabs-list', children: tiles.slice(0, 6) }],
        },
        {
          tabText: 'Para ele',
          title: 'Para ele',
          children: [
            {
              _id: 'ele',
              type: 'zemba-navigation-tabs-list',
              navigationTabsListTitle: 'Departamentos',
              navigationTabsListSeeMore: 'ver todos os departamentos',
              priorityNumber: 3,
              children: tiles,
            },
          ],
        },
      ].map(withId),
    },
    contenttop3: {
      type: 'zemba-grid',
      xs: 'Padrão',
      numberOfColumns: 'Grande',
      options: ['Espaçamento Interno', 'Espaçamento Lateral App', 'Espaçamento Externo'],
      children: [
        {
          ...picture(['book'], 'Até R$ 50', 'livros e mimos', { size: [400, 300] }),
          linkUrl: 'categoria/livros',
        },
        {
          ...picture(['coffee'], 'Até R$ 200', 'para a cozinha', { size: [400, 300] }),
          linkUrl: 'categoria/eletroportateis',
        },
        ...from('eletroportateis', 2).map(productItem),
      ],
    },
    contenttop4: {
      type: 'zemba-banner-timer',
      children: [
        {
          ...picture(['tv'], 'Só até meia-noite', 'TVs com frete grátis'),
          linkUrl: 'categoria/tv-e-video',
        },
        { type: 'circular-timer', finalDate: endOfDay(world) },
      ],
    },
    contenttop5: {
      type: 'zemba-select-showcase',
      publicationTitle: 'Escolha pelo jeito da pessoa',
      children: [
        chooserOption(
          'Caseira',
          'Um canto gostoso para ler e ver filmes.',
          picture(['sofa'], 'Caseira', 'conforto', { size: [746, 200] }),
          tiles.slice(3, 6),
        ),
        chooserOption(
          'Conectada',
          'Tudo o que cabe no bolso e na mochila.',
          picture(['phone'], 'Conectada', 'novidades', { size: [746, 200] }),
          tiles.slice(0, 3),
        ),
      ],
    },
    contenttop6: {
      type: 'zemba-image-carousel',
      componentTitle: 'Mais ideias',
      itemsToShowMobile: '3.5',
      showTitles: 'sim',
      children: tiles,
    },
    contenttop7: { type: 'zemba-qarvads-media-display', title: 'guia-meio', ratio: '3.1' },
    contentmiddle1: {
      type: 'zemba-banner',
      children: [
        picture(['sofa', 'table'], 'A sala dos sonhos', 'toque nos pontos'),
        { type: 'floating-offer', pid: sofa?.id, left: 62, bottom: 30, link: 'categoria/moveis' },
      ],
    },
    contentmiddle2: {
      type: 'zemba-media-banner',
      bannerTitle: 'Vale-presente',
      bannerDescription: 'Na dúvida, deixe a pessoa escolher. Chega por e-mail na hora.',
      buttonText: 'quero dar um vale',
      productImage: draw.product('bag'),
      linkUrl: 'cartao',
    },
    contentmiddle3: {
      type: 'zemba-grid',
      xs: 'Padrão',
      numberOfColumns: 'Grande',
      options: ['Espaçamento Interno', 'Espaçamento Lateral App'],
      children: from('celulares', 8)
        .slice(6)
        .map(({ id, kind }) => ({
          type: 'image-card',
          productId: id,
          image: draw.scene([kind.picture], { size: [600, 800] }),
          backgroundColor: `#${colour}`,
          footerBackgroundColor: '#333333',
          footerColor: 'white',
          footerTitle: 'ver mais',
          linkUrl: `${app}://produto/${id}`,
          footerLinkUrl: `${app}://navigation/categoria/celulares`,
        })),
    },
    contentbottom1: {
      type: 'zemba-grid',
      xs: '1',
      children: [
        {
          type: 'zemba-faq',
          faqTitle: 'Posso trocar o presente?',
          faqText: 'Sim, em até 30 dias, em qualquer loja.',
        },
        { type: 'zemba-faq', faqTitle: 'Vem embrulhado?', faqText: 'Marque "para presente" na sacola.' },
      ],
    },
    contentbottom2: { type: 'zemba-rich-text', cutInMobile: '3', contentJson: JSON.stringify(advice) },
    contentbottom3: {
      type: 'zemba-text',
      textContent: 'Ofertas válidas enquanto durarem os estoques.\nImagens ilustrativas.',
    },
  })
}

/**
 * Numbers items from 1 by their place, so moving a tab changes its id. The item is spread last, so
 * an `_id` of its own would win over the number.
 */
const withId = (item: Item, index: number) => ({ _id: `item-${index + 1}`, ...item })

/**
 * Makes one option of the chooser: a cover followed by a list of links. The title serves as the
 * option's name, its selection text and the heading of the cover. Of `cover` just the large
 * picture is used, for the cover and the modal alike, so the result of `picture` can be passed as
 * it is.
 */
const chooserOption = (title: string, coverDescription: string, cover: { big: string }, links: Item[]) => ({
  type: 'zemba-select',
  title,
  selectText: title,
  children: [
    {
      type: 'zemba-select-showcase-cover',
      coverTitle: title,
      coverDescription,
      imgCover: cover.big,
      imgModal: cover.big,
      coverBtnText: 'ver tudo',
      coverUrl: 'hotsite/achados-da-semana',
    },
    { type: 'zemba-select-showcase-list', children: links },
  ],
})

/**
 * Makes one line of the rich text. `more` is spread last, so it can add fields such as
 * `entityRanges` or replace the depth of 0.
 */
const line = (type: string, text: string, more = {}) => ({ type, text, depth: 0, ...more })

/**
 * Follows the raw content format of Draft.js, where a range in a line points by key to an entry of
 * `entityMap`. In the last line, offset 22 and length 16 cover "os mais vendidos", without the
 * full stop, and key 0 gives them their link. Count both numbers again whenever that sentence
 * changes, or the link will cover other letters. The value has to stay plain data, as the page
 * passes it through `JSON.stringify`.
 */
const advice = {
  blocks: [
    line('header-two', 'Como acertar no presente'),
    line('unstyled', 'Pense no que a pessoa faz num domingo de folga.'),
    line('unordered-list-item', 'Lê? Um livro e uma boa luminária.'),
    line('unordered-list-item', 'Cozinha? Uma cafeteira ou uma panela de ferro.'),
    line('unordered-list-item', 'Corre? Um fone sem fio.'),
    line('unstyled', 'Ainda em dúvida? Veja os mais vendidos.', {
      entityRanges: [{ offset: 22, length: 16, key: 0 }],
    }),
  ],
  entityMap: { 0: { type: 'LINK', data: { url: 'hotsite/smart-friday' } } },
}
