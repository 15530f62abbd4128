/*
 * Builds the coupons page as one object that maps positions to blocks. The coupon cards and the
 * shared picture are drawn with the edition's `draw`, while the offers and the skincare steps take
 * their products from the catalogue at the time of the call. The texts of the steps and of the
 * answers sit in constants below the function, which reads them when it is called, after the
 * module has loaded.
 */
import { pictureOf } from '../catalogue/cells'
import { productsOf } from '../catalogue/products'
import { page, productItem } from './blocks'
import { couponBlock } from './couponBlock'
import type { Edition } from './edition'
import { endOfDay } from './finalDate'

/** A page of coupons, one of which has expired, and of today's offers. */
export function couponsPage({ brand, tone: { colour }, draw, world, origin }: Edition) {
  // The scheme of the brand's deep links.
  const app = brand.slice(0, 4)
  // The routine cuts this list into runs of three by each step's `from`: products 0 to 2, 3 to 5
  // and 6 to 8. With fewer than nine creams the last steps get short or empty lists, without an
  // error.
  const creams = productsOf('beleza').filter(({ kind }) => kind.id === 'cremes')
  return page('cupons-e-ofertas', {
    contenttop1: couponBlock(draw, {
      coupon: 'BEMVINDO5',
      title: '5% em todo o site',
      text: 'sem valor mínimo',
      shapes: ['bag', 'phone'],
      colour,
      infoText: 'Um cupom por compra.',
    }),
    contenttop2: couponBlock(draw, {
      coupon: 'CASA10',
      title: '10% para a casa',
      text: 'a partir de R$ 300',
      shapes: ['sofa', 'lamp'],
      colour: '1f7a4d',
      tint: 'green',
      imageLink: 'hotsite/semana-da-casa',
      infoText: 'ver os produtos',
      infoLink: 'hotsite/semana-da-casa',
    }),
    contenttop3: couponBlock(draw, {
      coupon: 'NATAL20',
      title: '20% no Natal',
      text: 'até 23 de dezembro',
      shapes: ['teddy', 'bike'],
      colour: 'b8326e',
      tint: 'rose',
    }),
    contentmiddle1: {
      type: 'zemba-hot-offer',
      finalDate: endOfDay(world),
      timerBackgroundColor: '#222222',
      timerColor: '#ffd400',
      children: productsOf('eletroportateis').slice(0, 6).map(productItem),
    },
    contentmiddle2: { type: 'zemba-rich-relevance', placementId: 'cupons.rr1' },
    contentmiddle3: {
      type: 'skinstep',
      publicationTitle: 'sua pele em três passos',
      children: routine.map(({ titleItem, hint, from }) => ({
        titleItem,
        hint,
        urlTarget: `${app}://navigation/categoria/beleza/cremes`,
        children: creams.slice(from, from + 3).map((product) => ({
          productName: product.name,
          productImageUrl: pictureOf(product, origin),
          productUrl: `${app}://produto/${product.id}`,
        })),
      })),
    },
    contentbottom1: {
      type: 'image-share',
      ...draw.banner(['bag', 'teddy'], 'Conte para quem você ama', 'toque para enviar', { size: [750, 200] }),
      imageOptions: 'borda arredondada',
      shareMessage: 'Olha os cupons que eu achei!',
      shareLink: 'https://lojas.example/hotsite/cupons-e-ofertas',
    },
    contentbottom2: {
      type: 'zemba-collapse',
      componentTitle: 'Como usar seu cupom',
      children: answers.map(([componentTitle, componentText]) => ({
        type: 'zemba-collapse-item',
        componentTitle,
        componentText,
      })),
    },
  })
}

/**
 * `from` is an index into the creams. It has to grow by three, the number of products that each
 * step shows, or steps would repeat or skip some.
 */
const routine = [
  { titleItem: 'limpar', hint: 'De manhã e à noite, com água morna e movimentos leves.', from: 0 },
  { titleItem: 'tonificar', hint: 'Um algodão basta: equilibra a pele e fecha os poros.', from: 3 },
  { titleItem: 'hidratar', hint: 'Espalhe de dentro para fora, e não esqueça o pescoço.', from: 6 },
]

/**
 * Pairs of question and answer, in the order in which they are shown. The function unpacks them by
 * place, so the question has to come first.
 */
const answers = [
  ['Posso juntar dois cupons?', 'Cada compra aceita um cupom. O último que você aplicar é o que vale.'],
  ['Onde vejo o desconto?', 'Na sacola, logo acima do total.'],
  ['E se eu desistir da compra?', 'O cupom volta a valer enquanto a campanha durar.'],
]
