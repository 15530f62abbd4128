import type { PaymentAnswer } from '../../src/basket/store/records'

/** What the checkout's session says of an order that was just placed. */
export const orderPlaced: PaymentAnswer = {
  current: 'ORDER_PLACED',
  data: [
    {
      rel: 'header',
      payload: {
        orderId: '2098765401',
        customerEmail: 'ana.souza@correio.example',
        actions: [
          { rel: 'copy-barcode-action', payload: { barcode: '34191.79001 01043.510047 91020.150008 1' } },
          { rel: 'follow-order-action', payload: { minhaContaDeeplink: 'pilo://minha-conta/pedidos' } },
        ],
      },
    },
    {
      rel: 'lines',
      payload: [
        {
          productName: 'Smartphone Orvik Nova 12 128GB 4G Tela 6.6" Câmera 50MP - Azul',
          productType: 'PHYSICAL',
          imageUrl: '/pictures/phone/2f6fd0.svg',
          salesPrice: 1799.9,
          originalPrice: 2199,
          quantity: 1,
          upperDeliveryTime: 7,
          services: [{ id: 'GARANTIA_ESTENDIDA', optionId: '1_ANO', salesPrice: 179.9 }],
        },
        {
          productName: 'Cafeteira Elétrica Moka 15 Xícaras com Jarra de Vidro',
          productType: 'PHYSICAL',
          imageUrl: '/pictures/coffee/c62828.svg',
          salesPrice: 379.8,
          originalPrice: 379.8,
          quantity: 2,
          upperDeliveryTime: 1,
        },
      ],
    },
    {
      rel: 'summary',
      payload: {
        products: { quantity: 3, price: 2179.7 },
        services: { quantity: 1, price: 179.9 },
        prime: { status: 'prime', price: 79.9 },
        freight: { price: 0 },
        payment: { installmentQuantity: 10, interestAmount: 212.4 },
        discounts: [{ id: 'COUPON', price: 50 }],
        total: 2601.9,
      },
    },
    {
      rel: 'deliveryAddress',
      payload: {
        id: 'a1',
        recipientName: 'Ana Souza',
        address: 'Avenida Paulista',
        number: '1578',
        additionalInfo: 'apto 92',
        neighborhood: 'Bela Vista',
        city: 'São Paulo',
        state: 'SP',
        zipCode: '01310200',
      },
    },
    {
      rel: 'freight',
      payload: { freightOptionId: 'CONVENTIONAL', lowerBoundBusinessDays: 3, upperBoundBusinessDays: 7 },
    },
    {
      rel: 'payment-methods',
      payload: [
        {
          rel: 'CREDIT_CARD',
          payload: {
            amount: 2401.9,
            creditCardBrand: 'CARTAO_VISA',
            finalNumbers: '4021',
            expirationDate: '12/31',
            installmentQuantity: 10,
            installmentAmount: 240.19,
            interestRate: 1.99,
          },
        },
        { rel: 'WALLET', payload: { amount: 150, cashback: 26.02 } },
        { rel: 'VOUCHER', payload: { amount: 50, name: 'Vale-troca', leftAmount: 0 } },
      ],
    },
    { rel: 'footer', payload: { ebitLink: 'https://pesquisa.ovrana.example/2098765401' } },
  ],
}
