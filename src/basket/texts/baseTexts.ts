/*
 * Holds the Portuguese texts and the icons that the brands share. The tables up front are looked
 * up by codes, and `baseTexts` joins them with the fixed sentences in one nested object.
 * BasketTexts takes its type from that object, so renaming or removing a key here also changes
 * what the brands' tables may contain. Some sentences end in a space, such as 'Frete a partir de
 * ', and would run into a value placed after them if they were trimmed.
 */
import { checkoutLink } from '../config/brandConstants'
import {
  AmexCardIcon,
  AuraCardIcon,
  DinersCardIcon,
  drawing,
  EloCardIcon,
  HeaderIcon,
  HipercardCardIcon,
  RemoveServiceIcon,
  VisaCardIcon,
  type BasketDrawing,
} from './drawings'

/** Texts by codes of the back ends; some codes have none. */
export type TextsByCode = Partial<Record<string, string>>

/**
 * Names of the delivery options by their ids. Several ids share a name, as CONVENTIONALPRIME and
 * FASTPRIME are both 'Dorer', so compare options by id and never by the name shown. A brand may
 * replace single entries: vrun's table changes EXPRESS alone.
 */
const optionsId: TextsByCode = {
  CONVENTIONAL: 'Convencional',
  FAST: 'Rápida',
  EXPRESS: 'Atômica',
  KELM: 'Pegue na loja',
  SCHEDULED: 'Agendada',
  SCHEDULEDPRIME: 'Agendada',
  GUARANTEED: 'Garantida',
  CONVENTIONALPRIME: 'Dorer',
  FASTPRIME: 'Dorer',
  EXPRESSPRIME: 'Dorer atômica',
  KELMPRIME: 'Pegue na loja prime',
}

/**
 * The type requires DEFAULT and makes it a plain string, while any other code may give undefined.
 * A lookup can therefore fall back on it without a further check, and removing it breaks
 * compilation.
 */
const freightErrorMessage: TextsByCode & { DEFAULT: string } = {
  CANT_DELIVER: 'Produtos não entregues em sua região, escolha outro CEP.',
  INVALID_CEP: 'CEP não encontrado, digite um CEP válido.',
  DEFAULT: 'Um erro ocorreu ao selecionar a entrega, digite o CEP novamente.',
}

/**
 * PRE_AUTH_ERROR has the same words as DEFAULT but an entry of its own, so a change to one leaves
 * the other as it is. The text for a missing CVV is also separate from the shorter one under
 * `payment.cvv.error`.
 */
const paymentErrors: TextsByCode & { DEFAULT: string } = {
  PRE_AUTH_ERROR: 'Erro ao realizar pagamento. Revise os dados abaixo.',
  DEFAULT: 'Erro ao realizar pagamento. Revise os dados abaixo.',
  CVV_NOT_FILLED: 'Preenchimento do CVV é obrigatório',
}

/**
 * The entries aren't all names of payment methods: WALLET is a whole note about when the value is
 * credited, and VOUCHER is a label that ends in a colon. There is no DEFAULT here, so an unlisted
 * code has no text.
 */
const paymentOptions: TextsByCode = {
  BANK_SLIP: 'boleto bancário',
  ONLINE_DEBIT: 'débito online',
  DEBITO_LOTERICA: 'pague na lotérica',
  KELM_BANK_SLIP: 'pague na loja',
  WALLET: '* o valor será creditado em até 30 dias. confira no aplicativo.',
  VOUCHER: 'valor restante:',
}

/**
 * Don't mix up the two VOUCHER labels that end up side by side in `thanks`: this one names the
 * amount used, the one in `paymentOptions` the amount that remains. Every other code is meant to
 * read DEFAULT, as no other entry exists.
 */
const paymentMethodTotal: TextsByCode & { DEFAULT: string } = {
  DEFAULT: 'Valor pago:',
  VOUCHER: 'Valor utilizado:',
}

/**
 * The declared type keeps the table open to other codes; an inferred one would allow only
 * `outOfStock`, also in a brand's own table.
 */
const warnings: TextsByCode = { outOfStock: 'poooxa, alguns produtos desta cesta ficaram sem estoque.' }

/**
 * One object shared by several icons, which read it each time they draw, so changing it in place
 * would recolour them all.
 */
const grey = { fill: '#666' }
/**
 * Payment codes, `ic_` names and places such as `header` share this one table, so a new key must
 * not clash with any of them. An unlisted key gives undefined, which has to be checked before the
 * call, since each entry is a function that draws and not a finished element. The sizes are
 * defaults that the caller's size overrides one by one: `header_empty` called with a width of 24
 * is drawn 24 by 48.
 */
const icons: Partial<Record<string, BasketDrawing>> = {
  CARTAO_MASTERCARD: drawing('icon-card-master', 48, 31),
  CARTAO_VISA: VisaCardIcon,
  CARTAO_AMEX: AmexCardIcon,
  CARTAO_DINERS: DinersCardIcon,
  CARTAO_ELO: EloCardIcon,
  CARTAO_AURA: AuraCardIcon,
  CARTAO_HIPERCARD: HipercardCardIcon,
  header: HeaderIcon,
  header_empty: drawing('icon-basket', 48, 48, { fill: '#858585' }),
  ivu_logo: drawing('icon-ivu-text', 54, 17),
  ic_bank_slip: drawing('icon-bank-slip', 24, 24, grey),
  ic_online_debit: drawing('icon-online-debit', 24, 24, grey),
  ic_debito_loterica: drawing('icon-lottery', 24, 24, grey),
  ic_bank_slip_kelm: drawing('icon-pickup-store', 24, 24, grey),
  ic_coupon: drawing('icon-coupon', 24, 24, grey),
  ic_remove: drawing('icon-trash', 24, 24, grey),
  ic_remove_service: RemoveServiceIcon,
}

/** The texts and icons of all brands. A brand's own table may override them. */
export const baseTexts = {
  freight: {
    optionsId,
    chooseStore: 'Escolha a loja no pagamento',
    chooseLocker: 'Escolha o locker no pagamento',
    freeMessage: 'Frete grátis disponível',
    startingMessage: 'Frete a partir de ',
    toCalculateMessage: 'Frete a calcular',
    cantDeliverMessage: 'Não é possível entregar nesse endereço',
    failedMessage: 'Não foi possível consultar a entrega.',
    delivery: 'entrega: ',
  },
  freightErrorMessage,
  sfs: {
    deliveryTitle: 'Pegue ou receba',
    deliveryMessage: 'Receba seu pedido em até 2h, sem pagar frete!',
    deliveryMessageWithPrice: 'Receba seu pedido em até 2h, por apenas ',
    deliveryMessageToday: 'Receba seu pedido hoje, sem pagar frete!',
    deliveryMessageWithPriceToday: 'Receba seu pedido hoje, por apenas ',
    iWantButtonText: 'Eu queeero!',
  },
  payment: {
    title: 'Pagar no seu cartão salvo?',
    otherPaymentTypes: 'Ver outras formas de pagamento',
    changeCard: 'Alterar cartão',
    cvv: { error: 'Preenchimento obrigatório' },
    errors: paymentErrors,
    summary: {
      minimumCart: 'pedido mínimo: ',
      minimumCartReached: 'valor mínimo atingido :)',
      toReach: 'faltam ',
      addMoreProducts: 'adicionar mais produtos',
      chooseMoreProducts: 'escolher mais produtos',
      unknownTotal: 'não foi possível calcular o total',
    },
    thanksLink: `${checkoutLink('ovra')}/`,
  },
  coupon: {
    name: 'Cupom',
    title: 'Digite o código do seu cupom',
    error: '* Não foi possível adicionar seu vale/cupom.',
    value: 'Valor de desconto',
    cashbackValue: 'Receba de volta',
    remove: 'Remover',
    appliedCoupon: 'cupom aplicado',
    haveCoupon: 'possui cupom?',
    apply: 'Aplicar',
    backToBasket: 'Voltar para a sacola',
    condition: ' para compras a partir de',
    orderTotal: 'total do pedido',
    viewCouponRules: 'confira as regras*',
    suggestedCouponsMessage:
      'você pode conseguir um cupom ainda maior. coloque mais produtos na sua cesta e ganhe mais desconto!',
    onlySuggestedCouponsMessage: 'coloque mais produtos na sua cesta e aproveite um cupom :)',
    appliedCouponPromotion: 'o cupom que você aplicou :)',
    eligebleCouponPromotion: 'oooba, hoje é seu dia de sorte! Use antes que acabe :)',
    appliedAndEligebleCouponPromotion: 'escolha um dos cupons disponíveis para você :)',
    discount: 'de desconto',
    hasCouponAvaibleForYou: 'tem cupom disponível pra você :)',
    showCoupons: 'ver cupons',
    avaibleCoupons: 'cupons disponíveis',
    invalidCoupon: 'Cupom inválido para esta compra.',
  },
  thanks: {
    paymentOptions,
    PAYMENT_METHOD_TOTAL: paymentMethodTotal,
    copyBarcodeButtonText: 'copiar código de barras',
    followOrderButtonText: 'acompanhar pedido',
  },
  pickUpInStoreConflict: {
    title: 'para continuar, escolha uma opção abaixo:',
    otherProducts: 'continuar e manter apenas os outros produtos que estão na sacola',
    keepPickUpInStore: 'continuar comprando o produto da loja',
    keepShipFromStore: 'continuar com produto de entrega em até ',
    keepShipFromStoreToday: 'continuar com produto que você quer receber ',
    keepSentByStore: 'continuar com produto enviado pela loja',
    boldText: 'pegue na loja hoje',
  },
  autostoreDeliveryConflict: {
    title: 'para continuar, escolha uma opção abaixo:',
    otherProducts: 'continuar e manter apenas os outros produtos que estão na sacola',
    keepProducts: 'continuar comprando o produto de',
    boldText: 'pegue na oficina',
  },
  basketSelection: {
    viewOthers: 'Ver todas',
    onlineBasketTitle: 'Receba em casa',
    o2oBasketTitle: 'Pegue na loja ou Receba em casa hoje',
    summaryTotal: 'total do pedido',
    outOfStockProduct: 'produto esgotado :(',
    outOfStockDescription:
      'O produto abaixo ficou sem estoque. Para que você possa continuar e concluir a sua compra, ele será removido.',
    goToPayment: 'ir para o pagamento',
    seeWarrantyOptions: 'ver opções de garantia',
    goToBasket: 'ver cesta',
    removeBasket: 'excluir cesta',
    goToStore: 'ver produtos da loja',
    seeOtherProducts: 'ver outros produtos da loja',
    updatedTotal: 'total atualizado',
    refetchMessage: 'opa, estamos atualizando seus dados =)',
    warnings,
  },
  basket: 'Sacola',
  emptyBasket: 'Cesta vazia',
  removeProduct: 'Remover da cesta',
  moveToFavourite: 'Mover para favoritos',
  avaibleServices: 'Serviços e garantias disponíveis',
  removedProduct: 'Produto excluído',
  favoritedProduct: 'Movido para favoritos',
  cancel: 'Cancelar',
  continue: 'Continuar',
  buy: 'Comprar',
  quantity: 'Quantidade',
  presaleTagContent: 'Pré-venda',
  yourAddresses: 'seus endereços',
  newAddress: 'novo endereço',
  addNewAddress: 'Adicionar novo endereço...',
  icons,
}
