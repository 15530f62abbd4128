import { products } from '../catalogue/products'
import { productItem, type Item } from './blocks'
import type { Drawings } from './drawings'

const inKind = (id: string, count: number) => products.filter(({ kind }) => kind.id === id).slice(0, count)
const soldOut = products.find(
  ({ kind, variations }) => kind.id === 'colchoes' && variations.every(({ stock }) => !stock),
)
const watch = (videoId: string) => `https://videos.example/watch?v=${videoId}`

/** The week's videos: alone, beside products, and on television. */
export const weeklyVideos = ({ banner, product: drawing }: Drawings) => ({
  contentmiddle2: {
    type: 'zemba-carousel',
    showcaseTitle: 'Veja antes de comprar',
    children: [
      ...inKind('aspiradores', 2).map((product) => ({ ...productItem(product), videoId: product.id })),
      ...inKind('fritadeiras', 2).map(productItem),
      ...(soldOut ? [productItem(soldOut)] : []),
    ],
  },
  contentmiddle3: {
    type: 'zemba-carousel',
    showcaseTitle: 'Hoje na TV',
    children: shows.map(([day, time, title, shape, tint]) => ({
      type: 'tvshow',
      day,
      time,
      mainImage: banner([shape], title, ' ', { size: [440, 320], tint }).big,
      hostImage: drawing('presenter', tint),
      url: 'hotsite/ofertasdatv',
      crmkey: 'programa-tv',
    })),
  },
  contentmiddle4: {
    type: 'zemba-carousel',
    showcaseTitle: 'Aprenda em um minuto',
    children: lessons.map(([description, kind]): Item => {
      const [product] = inKind(kind, 1)
      return {
        type: 'zemba-carousel-video-item',
        videoId: product?.id,
        description,
        thumbnail: drawing(product?.kind.picture ?? 'tv'),
      }
    }),
  },
  contentmiddle5: {
    type: 'zemba-video-showcase',
    videoUrl: watch(inKind('batedeiras', 1)[0]?.id ?? ''),
    showMoreUrl: 'categoria/eletroportateis',
    children: inKind('batedeiras', 6).map(productItem),
  },
  contentmiddle6: {
    type: 'zemba-video',
    backgroundMobile: banner(['bike', 'helmet'], 'Pedal de domingo', 'a série completa', {
      size: [750, 240],
      tint: 'green',
    }).big,
    videoURL: `https://videos.example/playlist?list=${inKind('bicicletas', 1)[0]?.id}&index=2`,
    children: [
      ['bike', 'Bicicletas', 'categoria/esporte/bicicletas'],
      ['helmet', 'Capacetes', 'categoria/automotivo'],
      ['backpack', 'Mochilas', 'categoria/esporte/mochilas'],
      ['flask', 'Garrafas', 'categoria/esporte/garrafas'],
      ['tent', 'Camping', 'categoria/esporte/camping'],
    ].map(([shape = '', alternateText, linkUrl]) => ({
      type: 'zemba-image',
      small: drawing(shape),
      alternateText,
      linkUrl,
    })),
  },
  contentmiddle7: {
    type: 'zemba-video-buy-together',
    showcaseTitle: 'Monte o seu home office',
    videoUrl: watch(inKind('notebooks', 1)[0]?.id ?? ''),
    videoDescription: 'A Lia montou uma mesa de trabalho completa em um canto da sala.',
    descriptionLinkTitle: 'ver o passo a passo',
    descriptionUrl: 'https://www.loja.example/dicas/home-office',
    productListTitle: 'O que aparece no vídeo',
    children: [...inKind('notebooks', 1), ...inKind('mouses', 1), ...inKind('cadeiras', 1)].map(productItem),
  },
  contentmiddle8: {
    type: 'zemba-video-buy-together',
    showcaseTitle: 'Para dormir melhor',
    videoUrl: watch(inKind('ventiladores', 1)[0]?.id ?? ''),
    children: [...inKind('ventiladores', 1), ...(soldOut ? [soldOut] : [])].map(productItem),
  },
})

const shows = [
  ['Hoje', 'às 20h', 'Cozinha em Dia', 'mixer', 'rose'],
  ['Quinta', 'às 19h', 'Casa em Ordem', 'vacuum', 'blue'],
  ['Sexta', 'às 21h30', 'Som na Sala', 'soundbar', 'brown'],
] as const

const lessons = [
  ['Como limpar a fritadeira sem riscar o cesto', 'fritadeiras'],
  ['Três cafés para fazer com a mesma cápsula', 'cafeteiras'],
  ['Robô aspirador: o primeiro mapa da casa', 'aspiradores'],
] as const
