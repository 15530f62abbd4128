/*
 * Lists the tyres, the freight and the order's total, with the instalments below the total. The
 * freight figures arrive already formatted from the chosen garage's option, and nothing is added
 * up here. Without a chosen garage the offer's price fills in for the total.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { formatMoney, Text, View } from '../../../design_kit'
import { getMaxInstallmentWithoutTax, type OfferRecord } from '../../../offers'
import type { ProductFreightOption } from '../../store/entities/freightRecord'
import { useProduct } from '../../store/productHooks'

/** The total of the tyres and the freight to the chosen garage. */
export function ServiceCenterOrderSummary({ productId, offer, freight }: ServiceCenterOrderSummaryProps) {
  const product = useProduct(productId)
  // The instalments come from the Visa card option of the offer. If no plan results, the line
  // below the total is left out.
  const plan = getMaxInstallmentWithoutTax(offer.paymentOptions?.CARTAO_VISA?.installments)
  // The empty object allows for a missing freight: all three texts become undefined and their
  // fallbacks apply.
  const { formattedDays, formattedPrice, formattedTotalPrice } = freight ?? {}
  if (!product) return null
  // For a sales price of 400 and no garage chosen, the product and the total both show 400 as
  // money and the freight reads "a calcular". Once a garage is chosen, the total is the one from
  // its freight option.
  return (
    <View style={lines}>
      <Line label={product.name}>
        <Text>{formatMoney(offer.salesPrice)}</Text>
      </Line>
      <Line label={formattedDays ? `frete de ${formattedDays}` : 'frete'}>
        <Text>{formattedPrice || 'a calcular'}</Text>
      </Line>
      <Line label="total do pedido">
        <Text size="lg" color="dark" textAlign="right" strong>
          {formattedTotalPrice || formatMoney(offer.salesPrice)}
        </Text>
        {plan && (
          <Text size="xs" textAlign="right">
            em até {plan.quantity}x s/ juros
          </Text>
        )}
      </Line>
    </View>
  )
}
type ServiceCenterOrderSummaryProps = {
  productId: string
  offer: OfferRecord
  /**
   * Missing until a garage is chosen.
   */
  freight?: ProductFreightOption
}

/**
 * The label takes the free width and is cut after two lines, so a long product name cannot push
 * the amount out of the row.
 */
const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <View inline style={line}>
    <Text numberOfLines={2} style={{ flex: 1 }}>
      {label}
    </Text>
    <View>{children}</View>
  </View>
)

const lines: ViewStyle = { gap: 6 }
const line: ViewStyle = { gap: 12, alignItems: 'flex-start' }
