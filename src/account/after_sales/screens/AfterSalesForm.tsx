/*
 * Mounts the steps of a request as the choices call for them, and offers a button to send it. The
 * steps are given callbacks at most, because the choices live in the shared after-sales state,
 * which this component reads to decide what to show. The quantity comes first and leads to the
 * refund or the exchange type, and those lead to the bank account or the product selection. The
 * button stays disabled until `isComplete` accepts the state for this way.
 */
import { Animated, View, type TextStyle, type ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'
import { BrandManager } from '../../../core/brand'
import { Separator, Svg } from '../../../design_kit'
import { BrandText } from '../../text/BrandText'
import { AccountButton } from '../../views/AccountButton'
import { chooseQuantity } from '../chooseQuantity'
import { isComplete } from '../isComplete'
import { BankAccountForm } from '../steps/BankAccountForm'
import { CarrierOptions } from '../steps/CarrierOptions'
import { CommentBox } from '../steps/CommentBox'
import { ExchangeTypeOptions } from '../steps/ExchangeTypeOptions'
import { FormCard } from '../steps/FormCard'
import { ProductSelection } from '../steps/ProductSelection'
import { QuantityOptions } from '../steps/QuantityOptions'
import { ReasonPicker } from '../steps/ReasonPicker'
import { RefundOptions } from '../steps/RefundOptions'
import { Rise } from '../steps/Rise'
import { usePop } from '../steps/usePop'
import { useAfterSales } from '../useAfterSales'
import { useSend, type FindChange } from '../useSend'
import type { Way } from '../ways'

/** The form of a cancellation, return or exchange. Each step appears once the choices before it require it. */
export function AfterSalesForm({ way, findChange, onComment }: AfterSalesFormProps) {
  // Kept whole as well as in parts, because `isComplete` judges the entire state.
  const state = useAfterSales()
  const { record, quantity, refund, selectedValues, exchangeType, carrierOptions, button } = state
  const dispatch = useDispatch()
  const send = useSend(way, findChange)
  // There is one animation for each level of the form, not for each step. `second` serves what
  // follows the quantity, which is the refund or the exchange type, and `third` what follows
  // those, which is the bank account or the product selection.
  const second = usePop()
  const third = usePop()
  const isExchange = way === 'EXCHANGE'
  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render. An empty list counts as no exchange types, and `typeProductLabel` is then shown as the
  // reason.
  if (isExchange && !record.typeProductOptions?.length) return <NoExchange reason={record.typeProductLabel} />
  return (
    <Rise fades={isExchange} style={column}>
      <FormCard>
        <QuantityOptions
          onPress={(option, index) => {
            // One quantity can take several actions, dispatched in the order they are given. The
            // animation starts after them, when the store already holds what the next step depends
            // on.
            for (const action of chooseQuantity(way, option, index)) dispatch(action)
            second.pop()
          }}
        />
        <Separator spacing={null} />
        {!!refund.refundOptions && (
          <Animated.View style={[column, second.style]}>
            <RefundOptions onChoose={third.pop} />
            <Separator spacing={null} />
          </Animated.View>
        )}
        {!!selectedValues.bank && (
          <Animated.View style={[column, third.style]}>
            <BankAccountForm />
            <Separator spacing={null} />
          </Animated.View>
        )}
        {isExchange && quantity.quantity !== undefined && (
          <Animated.View style={[column, second.style]}>
            <ExchangeTypeOptions onChoose={third.pop} />
            <Separator spacing={null} />
          </Animated.View>
        )}
        {exchangeType.id === 'SIMILAR_PRODUCT' && (
          <Animated.View style={[column, third.style]}>
            <ProductSelection />
            <Separator spacing={null} />
          </Animated.View>
        )}
        {!!record.reasonOptions?.length && <ReasonPicker />}
      </FormCard>
      <CommentBox onFocus={onComment} />
      {carrierOptions && (
        <FormCard>
          <CarrierOptions />
        </FormCard>
      )}
      <AccountButton
        label={button.label ?? 'Continuar'}
        isDisabled={!isComplete(way, state)}
        isBusy={button.loading}
        onPress={send}
      />
    </Rise>
  )
}
type AfterSalesFormProps = {
  way: Way
  /** Checks whether the order's line has changed since the form was loaded. */
  findChange: FindChange
  /** Called when the customer begins to write a comment. */
  onComment: () => void
}

/**
 * Takes the place of the entire form, button included, so no exchange can be sent from here.
 */
const NoExchange = ({ reason }: { reason?: string }) => (
  <Rise fades>
    <FormCard>
      <View style={row}>
        <Svg image="icon-out-of-stock" width={40} height={40} fill={BrandManager.colors.primary} />
        <BrandText content={reason} fontType="bold" style={text} />
      </View>
    </FormCard>
  </Rise>
)

const column: ViewStyle = { gap: 16 }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12 }
/**
 * Flex 1 keeps the text within the room beside the icon, so a long reason wraps.
 */
const text: TextStyle = { flex: 1, fontSize: 14, lineHeight: 20, color: '#333' }
