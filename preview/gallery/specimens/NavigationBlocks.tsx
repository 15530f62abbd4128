/*
 * Feeds the showcase and the tabs with content trees in the shapes they accept: flat entries,
 * entries made of typed blocks, and tabs inside a tab. The departments, banners, `pin` and `list`
 * are built once and reused in several trees, so a change to one of them shows up in more than one
 * specimen.
 */
import { ZembaNavigationTabs, ZembaSelectShowcase } from '../../../src/content_blocks'
import type { Specimens } from '../specimen'

const press = () => undefined
/**
 * Each pair becomes a link: 'phone/2f6fd0' turns into `/pictures/phone/2f6fd0.svg`. The path is
 * given as both `small` and `linkImg`, so a block that reads either one finds it. The names serve
 * as ids and have to stay distinct.
 */
const departments = [
  ['Celulares', 'phone/2f6fd0'],
  ['TV e Vídeo', 'tv/222222'],
  ['Geladeiras', 'fridge/c9ccd1'],
  ['Casa e Decoração', 'sofa/8a4b2f'],
  ['Livros', 'book/c8312b'],
  ['Esporte', 'bike/2a8c4a'],
  ['Cafeteiras', 'coffee/5a3a2a'],
  ['Monitores', 'monitor/2b2d33'],
].map(([name, picture]) => ({
  _id: name,
  alternateText: name,
  linkName: name,
  small: `/pictures/${picture}.svg`,
  linkImg: `/pictures/${picture}.svg`,
  linkUrl: `/${name}`,
}))
const sofa = '/pictures/banner/750x320/6e00d6/sofa/Casa Nova/Até 40% off.svg'
const tv = '/pictures/banner/746x200/222222/tv/Semana da TV/Frete grátis.svg'
const pin = { _id: 'pin', type: 'floating-offer', pid: '1292000', left: 30, bottom: 30 }
/**
 * Holds all eight departments by default. Where fewer are wanted, the object is spread first and
 * `children` set after it; in the other order the full list would win.
 */
const list = {
  _id: 'list',
  type: 'zemba-navigation-tabs-list',
  navigationTabsListTitle: 'Departamentos',
  navigationTabsListSeeMore: 'ver todos os departamentos',
  priorityNumber: 3,
  children: departments,
}

/**
 * The first tab holds its blocks directly, and the second holds two inner tabs with a `tabText` of
 * their own. In the inner tab of offers the picture path is also the `_id`, so the same picture
 * cannot be listed twice there.
 */
const tabs = [
  {
    _id: 'casa',
    tabText: 'Casa',
    title: 'Casa',
    children: [
      { _id: 'cover', type: 'zemba-navigation-tabs-cover', navigationTabsCoverImage: sofa, children: [pin] },
      { ...list, children: departments.slice(0, 6) },
    ],
  },
  {
    _id: 'tecnologia',
    tabText: 'Tecnologia',
    title: 'Tecnologia',
    children: [
      { _id: 'a', type: 'tab-versao-1', tabText: 'Departamentos', children: [list] },
      {
        _id: 'b',
        type: 'tab-versao-1',
        tabText: 'Ofertas',
        children: [
          {
            type: 'zemba-navigation',
            children: [tv, sofa].map((small) => ({ _id: small, small, linkUrl: '/ofertas' })),
          },
        ],
      },
    ],
  },
]

/**
 * Ids for the blocks that are given a product instead of a picture. The first is also the `pid` of
 * the pin.
 */
const products = ['1292000', '1292001']

/**
 * The chooser mixes two forms: its first entry carries the cover fields itself, while the second
 * wraps a cover block and a list block. In the last specimen `slice(index)` leaves 8, 7 and 6
 * departments, so a change of tab can be seen in the list as well.
 */
export const specimens: Specimens = {
  'chooser of covers': (
    <ZembaSelectShowcase publicationTitle="Escolha sua TV" onPress={press}>
      {[
        {
          coverTitle: 'TVs até 43 polegadas',
          imgCover: tv,
          coverDescription:
            'Para quartos e cozinhas: telas compactas com imagem nítida, aplicativos de filmes e som limpo. Veja a distância certa até o sofá e compare os modelos antes de escolher a sua.',
          coverBtnText: 'ver todas as TVs',
          coverUrl: '/tvs',
          imgModal: tv,
          children: departments.slice(0, 3),
        },
        {
          type: 'zemba-select',
          selectText: 'Para a sala',
          children: [
            {
              type: 'zemba-select-showcase-cover',
              coverTitle: 'Para a sala',
              imgCover: sofa,
              children: [pin],
            },
            { type: 'zemba-select-showcase-list', children: departments.slice(3, 6) },
          ],
        },
      ]}
    </ZembaSelectShowcase>
  ),
  'tabs with a cover and departments': (
    <ZembaNavigationTabs tabsTitle="Navegue" onPress={press}>
      {tabs}
    </ZembaNavigationTabs>
  ),
  'tabs within a tab': (
    <ZembaNavigationTabs tabsInitialPage={1} onPress={press}>
      {tabs}
    </ZembaNavigationTabs>
  ),
  'tabs with blocks of other kinds': (
    <ZembaNavigationTabs tabsTitle="Ofertas da semana" onPress={press}>
      {[
        {
          tabText: 'Produtos',
          children: [{ type: 'zemba-product-grid', children: products.map((productId) => ({ productId })) }],
        },
        { tabText: 'Destaque', children: [{ type: 'product-showcase', productId: products[0] }] },
        { tabText: 'Anúncio', children: [{ type: 'zemba-qarvads-media-display', title: 'home-topo' }] },
      ]}
    </ZembaNavigationTabs>
  ),
  'tabs of pictures': (
    <ZembaNavigationTabs tabsStyle="terciary" tabsJustify="não" onPress={press}>
      {['sofa/8a4b2f', 'tv/222222', 'phone/2f6fd0'].map((picture, index) => ({
        _id: picture,
        tabImageBackground: `/pictures/${picture}.svg`,
        children: [{ ...list, children: departments.slice(index) }],
      }))}
    </ZembaNavigationTabs>
  ),
}
