import { productsOf } from '../catalogue/products'
import { page, productItem } from './blocks'
import { couponBlock } from './couponBlock'
import type { Edition } from './edition'
import { finalDate } from './finalDate'

/** What customers come back for: coupons, one of which has ended, and what is on offer today. */
export function couponsPage({ tone: { colour }, draw, world }: Edition) {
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
      finalDate: finalDate(world, 7),
      children: productsOf('eletroportateis').slice(0, 6).map(productItem),
    },
  })
}
