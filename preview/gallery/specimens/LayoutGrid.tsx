/*
 * Shows the published grid and the plain picture grid with the same sample pictures. Small
 * builders make the banners and the grid's settings, and the examples vary the columns, the
 * spacing and the kinds of child. The navigation example first passes its children through
 * HotsiteService and hands over the result as data instead of componentData.
 */
import { Grid, ZembaGrid } from '../../../src/content_blocks'
import type { PublishedItem } from '../../../src/content_engine'
import { HotsiteService } from '../../../src/listing'
import type { Specimens } from '../specimen'

const press = () => undefined
/**
 * The title serves as id, as link and as part of the picture's path, so two banners in one grid
 * need different titles.
 */
const banner = (title: string, text: string, picture: string, colour: string, size = '400x300') => ({
  _id: title,
  type: 'zemba-image',
  small: `/pictures/banner/${size}/${colour}/${picture}/${title}/${text}.svg`,
  linkUrl: `/${title}`,
})
const offers = [
  banner('Celulares', 'até 12x', 'phone', '2f6fd0'),
  banner('TVs', 'frete grátis', 'tv', 'c8312b'),
  banner('Cozinha', 'até 30% off', 'fridge', '2a8c4a'),
  banner('Sala', 'novidades', 'sofa', '8a4b2f'),
]
/**
 * Each pair becomes a picture block. The title is kept in titleBanner too, from which the
 * navigation example takes its captions.
 */
const departments = [
  ['Celulares', 'phone/2f6fd0'],
  ['TV e Vídeo', 'tv/222222'],
  ['Eletro', 'fridge/c9ccd1'],
  ['Casa', 'sofa/8a4b2f'],
  ['Livros', 'book/c8312b'],
  ['Esporte', 'bike/2a8c4a'],
  ['Cafeteiras', 'coffee/5a3a2a'],
].map(([title, picture]) => ({
  _id: title,
  type: 'zemba-image',
  titleBanner: title,
  small: `/pictures/${picture}.svg`,
  linkUrl: `/${title}`,
}))
/**
 * The default options apply only when the argument is left out. The empty string in the
 * three-column example counts as given and so replaces them.
 */
const grid = (
  numberOfColumns: string,
  children: PublishedItem[],
  options = 'Espaçamento Interno, Espaçamento Lateral App',
) => ({
  type: 'zemba-grid',
  xs: 'Padrão',
  numberOfColumns,
  options,
  children,
})

/**
 * The mixed grid contains another grid as child e. Its id survives the spread because the builder
 * sets no _id. There, offers.slice(3) leaves just the last banner.
 */
export const specimens: Specimens = {
  'two columns, with spaces': <ZembaGrid componentData={grid('Grande', offers)} onPress={press} />,
  'three columns, without': (
    <ZembaGrid componentData={grid('Médio', offers.slice(0, 3), '')} onPress={press} />
  ),
  'blocks of several kinds': (
    <ZembaGrid
      componentData={grid('Grande', [
        {
          _id: 'a',
          type: 'zemba-banner',
          title: 'Para a sala',
          titlePosition: 'Footer',
          children: offers.slice(3),
        },
        { _id: 'b', type: 'zemba-content', children: offers.slice(0, 2) },
        { _id: 'c', type: 'zemba-product', productId: '1292000' },
        { _id: 'd', type: 'zemba-product', productId: '1291000' },
        { _id: 'e', ...grid('Grande', offers) },
        { _id: 'f', type: 'zemba-faq', faqTitle: 'Tem frete grátis?', faqText: 'Sim, para TVs.' },
      ])}
      onPress={press}
    />
  ),
  navigation: (
    <ZembaGrid
      data={HotsiteService.setupZembaNavigation({
        children: departments.map((child) => ({
          type: 'zemba-banner',
          title: child.titleBanner,
          titlePosition: 'Footer',
          children: [child],
        })),
      })}
      onPress={press}
    />
  ),
  'pictures in one column': (
    <Grid items={offers.slice(0, 2)} numberOfColumns={1} onPress={press} title="Ofertas" />
  ),
  'pictures in two columns': <Grid items={offers} numberOfColumns={2} onPress={press} />,
  'pictures in three columns': (
    <Grid items={departments} numberOfColumns={3} onPress={press} title="Departamentos" />
  ),
}
