import type { Person } from '../people'

export type Payment = { image: string; description: string; typePayment: string; pixId?: string }

/** Every way in which orders have been paid; the first is the bank slip. */
export const payments: Payment[] = [
  { image: 'bill', description: 'boleto', typePayment: 'à vista' },
  {
    image: 'pix',
    description: 'pago em uma vez',
    typePayment: 'Pix',
    pixId: 'E18236120202612171530s0a1b2c3d4',
  },
  { image: 'visa', description: 'Visa final 4821', typePayment: 'em 10x sem juros' },
  { image: 'mastercard', description: 'Mastercard final 0917', typePayment: 'em 3x sem juros' },
  { image: 'wallet', description: 'saldo da carteira Ivu', typePayment: 'à vista' },
  { image: 'elo', description: 'Elo final 3355', typePayment: 'em 6x sem juros' },
  { image: 'voucher', description: 'vale-compra', typePayment: 'à vista' },
  { image: 'hipercard', description: 'Hipercard final 7700', typePayment: 'em 2x sem juros' },
  { image: 'american', description: 'American Express final 1004', typePayment: 'à vista' },
  { image: 'diners', description: 'Diners final 6262', typePayment: 'à vista' },
  { image: 'aura_pre_aproved', description: 'Aura final 5050', typePayment: 'em 12x' },
  { image: 'debit_account', description: 'débito em conta', typePayment: 'à vista' },
  { image: 'bradesco_facil', description: 'Bradesco', typePayment: 'débito online' },
  { image: 'correspondent', description: 'pago na loja', typePayment: 'à vista' },
  { image: 'cartao_ovra_visa', description: 'cartão da loja final 4821', typePayment: 'em 24x sem juros' },
  { image: 'cartao_teka_visa', description: 'cartão da loja final 4821', typePayment: 'em 24x sem juros' },
  { image: 'cartao_pilo_visa', description: 'cartão da loja final 4821', typePayment: 'em 24x sem juros' },
]

/** What is bought in the app is paid with the customer's card. */
export const paidByCard = ({ brandCard = '1881' }: Person, typePayment: string): Payment => ({
  image: 'visa',
  description: `Visa final ${brandCard}`,
  typePayment,
})
