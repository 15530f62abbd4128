/*
 * Lays out the foot of a basket card: a link that sends the whole payload back to open the basket,
 * and at most one button beside it. The behaviour picks a component from `controls`, which then
 * gets the payload as its props. Two of the choices share `PaymentButton`: one goes straight to
 * the checkout, the other shows `OutOfStockDialog` first. The third opens the store's deep link
 * instead, so that the customer can add products.
 */
import type { ComponentProps, ComponentType } from 'react'
import { View, type ViewStyle } from 'react-native'
import { BFF_ACTIONS, BFF_SCREENS, QUERY_STATUS } from '../../bff/vocabulary'
import { proceedToCheckoutFromBFF } from '../../navigation/checkout'
import { openDeepLink } from '../../navigation/openers'
import { useBffAction, useGlobalFetching } from '../../session/useBffAction'
import { modalProps } from '../../store/modalProps'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'
import { BrandButton } from '../../views/BrandButton'
import { OutOfStockDialog } from './OutOfStockDialog'
import type { BasketActionsPayload, SelectionBasket } from './mapBasketSelection'

/** A link that opens the basket, and a button for the next step that its back end allows. */
export function BasketActionsRow({ payload, behaviour }: SelectionBasket['basketActions']) {
  const { brandColor } = useBasketTheme()
  const [goToBasket, { status }] = useBffAction(
    BFF_SCREENS.BASKET_SELECTION,
    BFF_ACTIONS.GO_TO_SELECTED_BASKET,
  )
  // An empty payload or a behaviour without an entry in `controls` leaves the link alone, and
  // centred. `Object.hasOwn` ignores inherited keys: a behaviour such as "toString" would
  // otherwise find a function that is not a component.
  const isOffered = Object.keys(payload).length > 0 && Object.hasOwn(controls, behaviour)
  return (
    <View style={[row, !isOffered && { justifyContent: 'center' }]}>
      <LoadingWrapper
        isLoading={status === QUERY_STATUS.LOADING}
        onPress={() => goToBasket({ ...payload })}
        style={link}
      >
        <Text style={{ fontSize: 18, color: brandColor }}>{getLocale().basketSelection.goToBasket}</Text>
      </LoadingWrapper>
      {isOffered && <NextStep behaviour={behaviour} payload={payload} />}
    </View>
  )
}

function NextStep({ payload, behaviour }: SelectionBasket['basketActions']) {
  // The caller has already checked that there is an entry. The test below is still needed for the
  // type, since `controls` is partial.
  const Control = controls[behaviour]
  return <View style={{ width: '70%' }}>{Control && <Control {...payload} />}</View>
}

/**
 * `style` and `labelStyle` come after the spread, so they win over what a caller passes.
 */
const StepButton = (button: ComponentProps<typeof BrandButton>) => (
  <BrandButton {...button} style={control} labelStyle={{ fontSize: 14 }} />
)

/** Busy while a basket is being changed or reloaded: until then the checkout would still have the former one. */
const PaymentButton = ({ onPress }: { onPress: () => void }) => (
  <StepButton
    label={getLocale().basketSelection.goToPayment}
    isLoading={useGlobalFetching().all}
    onPress={onPress}
  />
)

/** There are several baskets, so the checkout needs the id of this one. */
const GoToPayment = ({ cartId }: BasketActionsPayload) => (
  <PaymentButton onPress={() => void proceedToCheckoutFromBFF({ cartId })} />
)

/** Shows which products are sold out before the checkout opens. */
const SettleSoldOut = ({ cartId, outOfStockModalComponent }: BasketActionsPayload) => (
  <PaymentButton
    onPress={() =>
      modalProps.showModal(<OutOfStockDialog {...outOfStockModalComponent?.payload} cartId={cartId} />, {
        title: getLocale().basketSelection.outOfStockProduct,
      })
    }
  />
)

const AddMoreProducts = ({ storeDeepLink = '' }: BasketActionsPayload) => (
  <StepButton
    secondary
    label={getLocale().payment.summary.addMoreProducts}
    onPress={() => void openDeepLink(storeDeepLink)}
  />
)

/**
 * The keys are behaviours as the back end sends them, so a new next step needs an entry here. The
 * table has to stay below its components, which are constants; the functions above read it only
 * when they render.
 */
const controls: Partial<Record<string, ComponentType<BasketActionsPayload>>> = {
  GO_TO_PAYMENT: GoToPayment,
  HAS_OUT_OF_STOCK_PRODUCTS: SettleSoldOut,
  NOT_REACHED_MINIMUM_CART_VALUE: AddMoreProducts,
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }
const link: ViewStyle = { paddingVertical: 10, paddingRight: 8 }
const control: ViewStyle = { marginBottom: 0, paddingHorizontal: 4 }
