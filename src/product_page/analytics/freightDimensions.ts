import type { FreightQuote, ProductFreightOption } from '../store/entities/freightRecord'
import { compute, needed, type Computations } from './dimensions'

/** The dimensions of a freight quote for the web analytics. */
export const getGACustomFreight = (quote: FreightQuote) => compute(computations, quote)

const untyped: unknown[] = [0, false, '']

const computations: Computations<FreightQuote> = {
  quote: ({ cep, id, message }) => ({ cd32: cep, cd33: id, cd99: message }),
  typed: ({ typed }) => ({ cd79: untyped.includes(typed) ? 'Automático' : 'Manual' }),
  options: ({ options, origin = '' }) => ({
    cd96: needed(options, 'opções de entrega')
      .map((option) => optionText(option, origin))
      .join(','),
  }),
}

const optionText = ({ id, price, eta }: ProductFreightOption, origin: string) =>
  `tp:${origin}|te:${id}|fv:${price}|fp:${eta?.businessDays ?? 0}:${eta?.hours ?? 0}`
