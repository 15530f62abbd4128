/*
 * Lists the baskets of stores, each as a card with the store's details, its thumbnails and the row
 * about the minimum value. Each card sits in a `SwipeRow`, whose button sends the basket's
 * `cartId` to be removed. Nothing is taken out of the list here: a basket goes when the screen
 * renders without it.
 */
import type { ReactNode } from 'react'
import { Svg, SwipeRow } from '../../../design_kit'
import { MinimumCartRow } from '../../views/summary/MinimumCartRow'
import { useBffAction } from '../../session/useBffAction'
import { BFF_ACTIONS, BFF_SCREENS, DEFAULT_BFF_COMPONENT_BEHAVIOURS } from '../../bff/vocabulary'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Text } from '../../theme/Text'
import { StoreInfoView } from '../StoreInfoView'
import { BasketCard, cardFrame } from './BasketCard'
import { BasketThumbnails } from './BasketProducts'
import { BasketSectionTitle } from './BasketSectionTitle'
import type { StoreBasket } from './mapBasketSelection'

const { HIDDEN } = DEFAULT_BFF_COMPONENT_BEHAVIOURS

/** The baskets of stores. Swiping one aside reveals a button to delete it. */
export function StoreBasketsSection({ basketList, behaviour, maxProductNumber }: StoreBasketsProps) {
  // Hides the whole section with its title, whatever the baskets say. Below, a single basket can
  // be hidden too.
  if (behaviour === HIDDEN) return null
  return (
    <>
      <BasketSectionTitle title={getLocale().basketSelection.o2oBasketTitle} />
      {basketList.map(
        (basket, place) =>
          basket.behaviour !== HIDDEN && (
            <RemovableBasket key={basket.cartId ?? place} cartId={basket.cartId} bounces={place === 0}>
              <BasketCard basket={basket} minimum={<MinimumCartRow {...basket.minimumCart} />}>
                <StoreInfoView {...basket.storeInfo} />
                <BasketThumbnails productList={basket.productList} maxProductNumber={maxProductNumber} />
              </BasketCard>
            </RemovableBasket>
          ),
      )}
    </>
  )
}
/**
 * The first two come from `o2oBasketList` of the view model, which the screen spreads into the
 * section.
 */
type StoreBasketsProps = { basketList: StoreBasket[]; behaviour: string; maxProductNumber: number }

/**
 * The caller uses `cartId` as the key, so that a row keeps its state for the same basket when one
 * above it is deleted. The position stands in only for a basket without an id. `bounces` is set
 * for the first of the list alone.
 */
function RemovableBasket({ cartId, bounces, children }: RemovableBasketProps) {
  const { color, backgroundColor } = useBasketTheme().removeButton
  const [remove] = useBffAction(BFF_SCREENS.BASKET_SELECTION, BFF_ACTIONS.REMOVE_CART_FROM_VALET)
  const label = (
    <>
      <Svg image="icon-trash" width={24} height={24} fill={color} />
      <Text style={{ marginTop: 6, fontSize: 14, textAlign: 'center', color }}>
        {getLocale().basketSelection.removeBasket}
      </Text>
    </>
  )
  // The frame is the style of the row and not of the card, so its rounded corners also cut the
  // button behind.
  return (
    <SwipeRow
      right={{ content: label, backgroundColor, onPress: () => remove({ cartId }) }}
      bounces={bounces}
      style={cardFrame}
    >
      {children}
    </SwipeRow>
  )
}
type RemovableBasketProps = { cartId?: string; bounces: boolean; children: ReactNode }
