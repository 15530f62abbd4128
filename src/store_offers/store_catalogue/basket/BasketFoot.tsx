/*
 * Reduces the cart and the chosen store to one summary, from which come the bar, the notice about
 * the minimum order and the choice to show nothing. The bar and the notice open the basket through
 * the same function.
 */
import { isKelmStore, useCatalogue } from '../state/KelmStore'
import { basketSummary, inReais, summaryTexts } from './basketSummary'
import { MinimumOrderModal } from './MinimumOrderModal'
import { StoreBasketBar } from './StoreBasketBar'
import { useBasket } from './useBasket'
import { useMinimumNotice } from './useMinimumNotice'

/** The basket below a list of the store's products, as soon as it holds one of them. */
export function BasketFoot({ tellsMinimum = false }: { tellsMinimum?: boolean }) {
  const basket = useBasket()
  const summary = useCatalogue((state) =>
    basketSummary(state.cart, state.selectedStore?.id, isKelmStore(state)),
  )
  const isOpening = useCatalogue((state) => state.isBasketOpening)
  // Asked for only while something is missing to the minimum.
  const notice = useMinimumNotice(tellsMinimum && summary.missing > 0)
  // Stands after the hooks, which must run in the same order on each render, also with an empty
  // basket.
  if (!summary.units) return null
  return (
    <>
      <StoreBasketBar {...summaryTexts(summary)} isOpening={isOpening} onPressShowCart={basket.show} />
      <MinimumOrderModal
        visible={notice.isOpen}
        minimunPriceLimit={inReais(summary.minimum)}
        onPressClose={notice.close}
        onPressShowCart={() => {
          // Closes first, so the dialog doesn't stay over the basket.
          notice.close()
          basket.show()
        }}
      />
    </>
  )
}
