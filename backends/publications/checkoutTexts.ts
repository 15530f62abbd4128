/**
 * Builds short HTML documents as strings, once at load, and keeps them in a map from type to text.
 * `page` puts the shared style, a heading and a bulleted list together, and the map calls it for
 * each entry, so a lookup later costs nothing. A type that is not in the map gives undefined, and
 * so does an inherited name such as "constructor", which a plain object would find.
 */
const look = `<style>
  body { margin: 0; padding: 8px 20px 24px; font: 16px/1.5 sans-serif; color: #333 }
  body.modalOnBasket { padding-top: 0 }
  h1 { font-size: 22px; line-height: 1.3 } li { margin: 8px 0 }
</style>`
/**
 * Title and points go into the markup as they stand, so a text with "<" or "&" has to be written
 * as HTML. Joining with an empty string keeps commas from appearing between the items.
 */
const page = (title: string, ...points: string[]) =>
  `${look}<h1>${title}</h1><ul>${points.map((point) => `<li>${point}</li>`).join('')}</ul>`

/**
 * Spread into both prime pages, so a change here shows in each; the trial puts its own sentence
 * first.
 */
const subscription = [
  'Frete grátis ilimitado por 1 ano em milhares de produtos.',
  'Entregas mais rápidas nas capitais e regiões metropolitanas.',
  'Ofertas só para quem assina.',
]

/** The texts that the checkout shows on pages of their own, by type. */
export const checkoutTexts = new Map(
  Object.entries({
    'modal-prime': page('Assine o prime por R$ 79,90', ...subscription),
    'prime-trial-checkout': page(
      'Experimente o prime por 30 dias',
      'Não custa nada: cancele quando quiser antes do fim.',
      ...subscription,
    ),
    'coupon-promotion-rules': page(
      'Como funcionam os cupons',
      'Cada compra aceita um cupom.',
      'Quanto maior o carrinho, maior o desconto.',
      'O desconto vale para os produtos, não para o frete.',
    ),
    'coupon-promotion-rules-terms': page(
      'Termos da promoção',
      'Cupons valem enquanto durar a promoção e não podem ser trocados por dinheiro.',
      'Se um produto for devolvido, o valor pago por ele é devolvido sem o desconto.',
    ),
    'ship-from-store-pick-up-in-store-rules': page(
      'Compras de lojas físicas',
      'Cada loja tem um valor mínimo de pedido.',
      'Você pega na loja sem pagar frete, ou recebe em casa em até 2 horas.',
      'Leve um documento com foto para retirar o pedido.',
    ),
  }),
)
