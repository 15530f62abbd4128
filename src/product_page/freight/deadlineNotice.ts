import { formatDate } from '../../core/formats'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { ProductFreightOption } from '../store/entities/freightRecord'
import { isEnabled } from '../config/isEnabled'
import { isPresale } from './deliveryOptions'

type Delivery = {
  configuration: ProductConfiguration
  currency?: string
  options: readonly ProductFreightOption[]
  /** The product's launch date. */
  launch?: string | null
}

/** The notice about what may delay the delivery, if anything. */
export function deadlineNotice({ configuration, currency, options, launch }: Delivery) {
  if (currency === 'USD' && isEnabled(configuration.feature.freightDeadlineAlert))
    return '*O prazo de entrega das compras feitas entre 17/01 e 03/02 poderá ter um acréscimo de 5 a 10 dias úteis, devido ao Ano Novo Chinês.'
  return launch && options.some((option) => isPresale(configuration, option))
    ? `*Prazo válido após o lançamento em ${formatDate(launch)}`
    : undefined
}
