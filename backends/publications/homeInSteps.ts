import { productsOf } from '../catalogue/products'
import { productItem, withId } from './blocks'
import type { Drawings } from './drawings'

/**
 * Tabs for furnishing a home room by room, each with a picture and its products, departments, a shelf, or further tabs.
 */
export const homeInSteps = ({ picture, product, tiles }: Drawings) => ({
  type: 'zemba-navigation-tabs',
  tabsTitle: 'Três passos para a casa nova',
  tabsStyle: 'terciary',
  children: [
    {
      title: 'Sala',
      tabImageBackground: product('sofa', 'brown'),
      children: [
        {
          type: 'zemba-navigation-tabs-cover',
          navigationTabsCoverTitle: 'Comece pela sala',
          navigationTabsCoverImage: picture(['sofa', 'lamp'], 'Sala pronta', 'toque nos pontos').big,
          navigationTabsCoverImageText: 'Sala com sofá e luminária',
          navigationTabsCoverImageLink: 'hotsite/semana-da-casa',
          children: productsOf('moveis')
            .slice(0, 2)
            .map(({ id }, index) => ({
              _id: `ponto-${id}`,
              type: 'floating-offer',
              pid: id,
              left: 55 + index * 28,
              bottom: 25 + index * 20,
            })),
        },
      ],
    },
    {
      title: 'Cozinha',
      tabImageBackground: product('fridge', 'blue'),
      children: [
        { type: 'zemba-navigation', children: tiles(3, 3) },
        {
          type: 'zemba-carousel',
          showcaseTitle: 'A cozinha em ordem',
          children: productsOf('eletrodomesticos').slice(0, 6).map(productItem),
        },
      ].map(withId('cozinha')),
    },
    {
      title: 'Lazer',
      tabImageBackground: product('speaker', 'green'),
      children: [
        {
          type: 'tab-versao-1',
          tabText: 'Som e imagem',
          title: 'Som e imagem',
          children: [{ type: 'zemba-navigation-tabs-list', children: tiles(0, 3) }],
        },
        {
          type: 'tab-versao-1',
          tabText: 'Ler e brincar',
          title: 'Ler e brincar',
          children: [{ type: 'zemba-navigation-tabs-list', children: tiles(6, 3) }],
        },
      ].map(withId('lazer')),
    },
  ].map(withId('passo')),
})
