/*
 * Lays out the three forms of a price: the lowest price, an offer's standard price, and the
 * promotional price of its cheapest payment method. The last two share PriceBefore for the
 * struck-through amount and Price for the current amount with its seal. The wording comes from the
 * priceTexts helpers, whose empty result means that the line is left out.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import type { BrandKey } from '../../core/brand'
import { formatMoney, Text, View } from '../../design_kit'
import type { OfferRecord, PriceView } from '../../offers'
import { hasPrime } from '../product/stamps'
import { useBrand, useConfiguration } from '../store/pageHooks'
import { boldLabels } from '../shared/BrandLabel'
import { PrimeSeal } from '../shared/PrimeSeal'
import { readableGreen } from '../shared/readableGreen'
import { cheapestWays, discountText, installmentText } from './priceTexts'

export const FromPrice = ({ price }: { price: number }) => (
  <View style={rows}>
    <Text>A partir de</Text>
    <Text size="xxl" color="dark" strong>
      {formatMoney(price)}
    </Text>
  </View>
)

export function StandardPrice({ offer }: { offer: OfferRecord }) {
  const brand = useBrand()
  const configuration = useConfiguration()
  // Boolean() around listPrice and the plan matters below: a bare 0 or empty string would become a
  // child of View, and React Native accepts text only inside Text.
  const { salesPrice, listPrice, discount } = offer
  const plan = installmentText(offer, configuration)
  return (
    <View style={rows}>
      {Boolean(listPrice) && listPrice !== salesPrice && (
        <PriceBefore price={listPrice} discountRate={discount?.rate} />
      )}
      <Price offer={offer}>
        <Text size="xxl" color={priceInks[brand]} strong={boldLabels[brand]}>
          {formatMoney(salesPrice)}
        </Text>
      </Price>
      {Boolean(plan) && <Text textAlign="center">{plan}</Text>}
    </View>
  )
}

/**
 * The Record type makes the compiler demand an ink for each BrandKey, so a new brand can't be
 * forgotten here.
 */
const priceInks: Record<BrandKey, 'primary' | 'dark'> = {
  ovra: 'dark',
  teka: 'dark',
  pilo: 'primary',
  vrun: 'dark',
}

/** The price of the cheapest payment method, for visitors from a partner's link. */
export function PromotionalPrice({ offer, prices }: { offer: OfferRecord; prices: readonly PriceView[] }) {
  // Relies on the list being sorted with the cheapest first. An offer at 100 with a first price of
  // 90 and a rate of 10 shows 100 struck through with " (10% de desconto)", then 90.
  const [cheapest] = prices
  const ways = cheapestWays(prices)
  return (
    <View style={rows}>
      <PriceBefore price={offer.salesPrice} discountRate={cheapest?.discountRate} />
      <Price offer={offer}>
        <Text size="xxl" color="dark" strong>
          {formatMoney(cheapest?.price)}
        </Text>
      </Price>
      {Boolean(ways) && <Text textAlign="center">{ways}</Text>}
    </View>
  )
}

/**
 * discountText begins with a space when it has something to say, so no separator is needed here;
 * without a rate it is empty and the old price stands alone.
 */
const PriceBefore = ({ price, discountRate }: Pick<PriceView, 'price' | 'discountRate'>) => (
  <Text textAlign="center">
    <Text lineThrough>{formatMoney(price)}</Text>
    <Text style={{ color: readableGreen }}>{discountText(discountRate)}</Text>
  </Text>
)

const Price = ({ offer, children }: { offer: OfferRecord; children: ReactNode }) => (
  <View inline style={row}>
    {children}
    {hasPrime(offer.stamps?.freight) && <PrimeSeal />}
  </View>
)

const rows: ViewStyle = { alignItems: 'center', gap: 2 }
/**
 * Wrapping lets the seal move below the price where the row is too narrow for both.
 */
const row: ViewStyle = { alignItems: 'center', justifyContent: 'center', flexWrap: 'wrap', columnGap: 8 }
