import { products, type Product } from '../catalogue/products'
import { sellers } from '../catalogue/sellers'
import { page, productItem, type Item } from './blocks'
import type { Edition } from './edition'
import { programme } from './programme'
import { weeklyTexts } from './weeklyTexts'
import { weeklyVideos } from './weeklyVideos'

const isAvailable = ({ variations }: Product) => variations.some(({ stock }) => stock)
const ofKind = (id: string) => products.filter(({ kind }) => kind.id === id).filter(isAvailable)
const homeStore = sellers[1]!

/** The finds of the week, with every type of block for products, videos and texts. */
export function weeklyFindsPage({ draw, world, origin }: Edition) {
  const selection = (showcaseTitle: string, imgMobile: string, imgUrl: string, kinds: string[]): Item => ({
    showcaseTitle,
    imgMobile,
    imgUrl,
    ...Object.fromEntries(
      kinds.flatMap(ofKind).map((product, index) => [`tabProd${index + 1}`, product.id] as const),
    ),
  })
  const [coffee, ...otherCoffee] = ofKind('cafeteiras')
  const [armchair] = ofKind('poltronas')

  return page('achados-da-semana', {
    contenttop1: {
      type: 'zemba-brand-info',
      altLogo: 'Pratika',
      logoBrand: `${origin}/pictures/logos/pratika/logo.png`,
      bgImgBrand: draw.scene(['coffee', 'blender'], { size: [750, 480] }),
      descriptionBrand:
        'Há 40 anos a Pratika faz eletroportáteis que duram, com peças de reposição e assistência em todo o Brasil. Nesta semana, a linha de cozinha está com até 30% de desconto.',
    },
    contenttop2: {
      type: 'zemba-vitrine',
      viewType: 'grid',
      shelfTitle: 'Os achados mais pedidos',
      categoryId: 'eletroportateis',
      sortBy: 'Mais Vendidos',
      limit: '5',
      seeMoreLink: 'categoria/eletroportateis',
    },
    contenttop3: { type: 'zemba-title', contentTitle: 'Bons e baratos' },
    contenttop4: {
      type: 'zemba-vitrine',
      content: 'fone de ouvido',
      sortBy: 'Menores Preços',
      limit: 10,
    },
    contenttop5: {
      type: 'zemba-vitrine',
      isPickupStore: 'sim',
      storeId: homeStore.id,
      sortBy: 'Melhor Avaliados',
      limit: 8,
      descriptionText: `Compre agora e retire hoje na ${homeStore.name}, em ${homeStore.city}, sem pagar frete.`,
      buttonText: 'ver a loja',
      buttonLink: 'lojista/casa-ipe',
    },
    contenttop6: {
      type: 'zemba-tab-showcase',
      selectTitle: 'Presentes para',
      children: [
        selection(
          'mãe',
          draw.banner(['perfume', 'bag'], 'Para a mãe', 'carinho em cada detalhe').big,
          'categoria/beleza',
          ['perfumes', 'bolsas'],
        ),
        selection(
          'pai',
          draw.banner(['drill', 'grill'], 'Para o pai', 'do churrasco à oficina', { tint: 'blue' }).big,
          'categoria/ferramentas',
          ['barbeadores'],
        ),
        selection(
          'crianças',
          draw.banner(['teddy', 'blocks'], 'Para as crianças', 'brincadeira que dura', { tint: 'green' }).big,
          'categoria/brinquedos',
          ['pelucias', 'blocos'],
        ),
      ],
    },
    contenttop7: {
      type: 'product-showcase',
      titleText: 'Café como na padaria',
      tagText: 'Achado do dia',
      productId: coffee?.id,
      productImage: draw.scene(['coffee'], { size: [700, 500], tint: 'brown' }),
      children: otherCoffee.slice(0, 5).map(productItem),
    },
    contenttop8: {
      type: 'product-showcase',
      titleText: 'Um canto para ler',
      productId: armchair?.id,
      productImage: draw.scene(['armchair'], { size: [700, 500], tint: 'blue' }),
    },
    contenttop9: {
      type: 'top-10-products',
      titlePublication: 'Os 10 livros do mês',
      children: ofKind('romances')
        .slice(0, 10)
        .map((book, index) => ({
          productName: book.name,
          productDescription: praise[index % praise.length],
          imageProductUrl: draw.product('book', (['rose', 'blue', 'green', 'brown'] as const)[index % 4]),
          productUrl: `https://www.loja.example/produto/${book.id}`,
        })),
    },
    contentmiddle1: {
      type: 'zemba-carousel',
      showcaseTitle: 'Garimpados pelos editores',
      buttonText: 'ver todos',
      tag: 'achados',
      sortBy: 'Melhores Avaliados',
      productsToShow: 8,
    },
    ...weeklyVideos(draw),
    contentmiddle9: { type: 'zemba-programming-guide', children: programme(world, draw) },
    ...weeklyTexts(world, origin),
  })
}

const praise = [
  'Uma história de família que atravessa três gerações e uma casa à beira-mar. Começa devagar, com o cheiro do café e das redes de pesca, e termina sem deixar ninguém largar o livro.',
  'Para quem gosta de mistério sem sustos: um farol apagado, uma carta sem dono e uma cidade em que todo mundo sabe um pouco. Vencedor do prêmio dos leitores.',
  'Contos curtos para ler no ônibus.',
]
