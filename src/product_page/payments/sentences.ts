import { formatInt, formatMoney } from '../../design_kit'
import type { Cashback, InstallmentPlan, PriceView } from '../../offers'
import { green, strong, type Words } from '../shared/Sentence'

export const money = (value?: number) => strong(formatMoney(value))

export const discountOf = ({ discountRate = 0 }: PriceView): Words =>
  discountRate > 0 ? [' ', green(`(${formatInt(discountRate)}% de desconto)`)] : []

/** The cashback of a payment. */
export const cashbackOf = ({ value, rate }: Cashback): Words =>
  value && rate ? [` e receba ${formatMoney(value)} `, green(`(${rate}% de volta)`)] : []

export const planOf = ({ quantity, value }: InstallmentPlan) =>
  ` em até ${quantity}x de ${formatMoney(value)} s/ juros`
