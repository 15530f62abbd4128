/** The delivery message that marks a product as sold out. */
export const OUT_OF_STOCK = 'Produto sem estoque.'

/** The messages about a quote, by the back end's warning or error code. */
export const MESSAGE = {
  INVALID_CEP: { error: true, message: 'Preencha um CEP válido.' },
  OUT_OF_STOCK: { error: true, message: OUT_OF_STOCK },
  CANT_DELIVER: {
    error: true,
    message: 'Desculpe, essa loja não faz entrega desse produto para este CEP.',
  },
  DEFAULT: { error: true, message: 'Cálculo de frete indisponível no momento.' },
  DELIVER_AT_CORREIOS: { error: false, message: 'Entregamos na agência dos correios mais próxima.' },
  CROSS_DELIVERY: {
    error: false,
    message:
      'Este produto esgotou-se na sua região e será enviado de um centro de distribuição mais distante. Por isso, o prazo e o valor de frete serão maiores.',
  },
  DEFAULT_FREIGHT: { error: false, message: '' },
  WEEKEND: { error: false, message: 'O produto chegará no final de semana.' },
} as const

export const getMessage = (code?: string) =>
  code && Object.hasOwn(MESSAGE, code) ? MESSAGE[code as keyof typeof MESSAGE] : MESSAGE.DEFAULT

/** Whether the message only says that the quote failed, so that a retry may help. */
export const isOutage = (message?: string) => message === MESSAGE.DEFAULT.message
