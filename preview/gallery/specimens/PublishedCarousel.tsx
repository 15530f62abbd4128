/*
 * Shows the published carousel with its two kinds of input. The first specimen hands over finished
 * items in content; the others describe a component in hotsite, either by a tag to search for or
 * by a list of children. The tags waiting and failing stand in for a search, to show the carousel
 * while it loads and when it gets nothing.
 */
import { ZembaCarousel } from '../../../src/content_blocks'
import type { Specimens } from '../specimen'
import { failing, waiting } from '../playStates'
import { bargain, coming, soldOut, unrated } from '../sampleCells'

const style = { marginBottom: 20 }
const publication = { name: 'Vitrine' }
const type = 'zemba-product'
/**
 * Copies each sample and writes type last, so it replaces a type the sample may have. The order
 * matters: the first specimen picks by position, where 0 is bargain and 3 is coming.
 */
const products = [bargain, unrated, soldOut, coming].map((cell) => ({ ...cell, type }))
const wallet = { name: 'IVU', cashback: { value: 35.99, rate: 2 } }
const brandCard = { name: 'BRAND_CARD', price: 1619.91 }
const headline = { title: 'no cartão da loja R$' }

/**
 * The index of a day picks both its hour and its picture: 'Quarta' has index 2, so it runs '20h às
 * 21h' and shows the fridge. A day added to the list needs a picture name too, or its path will
 * contain 'undefined'. The videos pair descriptions with pictures in the same way.
 */
export const specimens: Specimens = {
  'products, one of them in a video': (
    <ZembaCarousel
      style={style}
      hotsite={publication}
      content={{
        showcaseTitle: 'Ofertas da semana',
        items: [
          { ...products[0], badgeUrl: '/pictures/tessik/2026/12/01/ivu10.png', bestPaymentOption: wallet },
          { ...products[1], videoId: 'video1' },
          { ...products[2] },
          { ...products[3], bestPaymentOption: brandCard, priceHeadline: headline, stamps: bargain.stamps },
        ],
      }}
    />
  ),
  'found by a tag': (
    <ZembaCarousel
      style={style}
      hotsite={{
        component: { tag: 'oferta', sortBy: 'Mais Vendidos', productsToShow: 8, title: 'Mais vendidos' },
      }}
    />
  ),
  'shows of the television programme': (
    <ZembaCarousel
      style={style}
      hotsite={{
        component: {
          title: 'Nossa programação',
          children: ['Segunda', 'Terça', 'Quarta'].map((day, index) => ({
            _id: day,
            type: 'tvshow',
            day,
            time: `${18 + index}h às ${19 + index}h`,
            mainImage: `/pictures/${['fryer', 'tv', 'fridge'][index]}/c8312b.svg`,
            hostImage: '/pictures/presenter/2f6fd0.svg',
            url: 'hotsite/tv',
          })),
        },
      }}
    />
  ),
  videos: (
    <ZembaCarousel
      style={style}
      hotsite={{
        component: {
          title: 'Veja em ação',
          children: ['Airfryer em 10 minutos', 'Qual TV escolher para a sala?'].map((description, index) => ({
            _id: description,
            type: 'zemba-carousel-video-item',
            description,
            thumbnail: `/pictures/${['fryer', 'tv'][index]}/2a8c4a.svg`,
            videoId: `video${index}`,
          })),
        },
      }}
    />
  ),
  loading: <ZembaCarousel hotsite={{ component: { tag: waiting } }} style={style} />,
  'where nothing can be had': <ZembaCarousel hotsite={{ component: { tag: failing } }} style={style} />,
}
