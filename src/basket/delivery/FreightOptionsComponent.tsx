import { useEffect, useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn } from '../../brand_views'
import { logFailure } from '../../core/failures'
import { Loading, ShimmerLine } from '../../design_kit'
import { allowKelmPrimeFreight } from '../config/flags'
import { updateDelivery } from '../services/updateDelivery'
import { isLogged } from '../store/customer'
import { FREIGHT_SELECTION_MODE } from '../store/freight'
import { useBasketState } from '../store/useBasketState'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { Text } from '../theme/Text'
import { ErrorRow } from './ErrorRow'
import { FreightItemComponent } from './FreightItemComponent'
import {
  addressProblem,
  customerHasPrime,
  getCepInputFreightOptions,
  getFreightOptions,
  isFetching,
  mayChoosePrime,
  shouldShowPrimeBanner,
} from './freightScreenSelectors'
import { PrimeBanner } from './PrimeBanner'

/** The delivery options. They are read-only when a logged-in customer has typed a postal code. */
export function FreightOptionsComponent({
  hasPlace,
  onFreightSelected,
  onShowPrimeBanner,
}: FreightOptionsProps) {
  const state = useBasketState()
  const { brandColor } = useBasketTheme()
  const withPrime = mayChoosePrime(state, useHasPrime())
  const { freightSelectionMode, selectedOption } = state.freight
  const isTyped = freightSelectionMode === FREIGHT_SELECTION_MODE.FIND_BY_ZIPCODE
  const options = isTyped ? getCepInputFreightOptions(state) : getFreightOptions(state)
  const shown = options.filter(
    ({ id }) => (withPrime || !id.includes('PRIME')) && (id !== 'KELMPRIME' || allowKelmPrimeFreight(state)),
  )
  const { message, isKnown } = addressProblem(state)
  return (
    <View style={block}>
      {hasPlace && <Text style={title}>quando deseja receber?</Text>}
      {isFetching(state) ? (
        <FreightOptionsPlaceholder />
      ) : (
        <>
          {!isTyped && !options.length && hasPlace && (
            <ErrorRow message={message} onRetry={isKnown ? undefined : () => void updateDelivery()} />
          )}
          {shown.length > 0 && (
            <View style={list}>
              {shown.map((option, index) => (
                <FreightItemComponent
                  key={option.id}
                  option={option}
                  index={index}
                  isSelected={selectedOption ? selectedOption === option.id : Boolean(option.default)}
                  isLastItem={index === shown.length - 1}
                  onSelect={isTyped && isLogged(state) ? undefined : onFreightSelected}
                />
              ))}
            </View>
          )}
          {shouldShowPrimeBanner(state) && (
            <FadeIn visible delay={100 + 400 * options.length} duration={1500}>
              {state.staticContent.isFetching ? (
                <Loading size="lg" color={brandColor} />
              ) : (
                <PrimeBanner onAdd={onShowPrimeBanner} />
              )}
            </FadeIn>
          )}
        </>
      )}
    </View>
  )
}
type FreightOptionsProps = {
  hasPlace: boolean
  onFreightSelected: (optionId: string) => void
  onShowPrimeBanner: () => void
}

/** False until the shell has answered. */
function useHasPrime() {
  const [hasPrime, setHasPrime] = useState(false)
  useEffect(() => {
    customerHasPrime().then(setHasPrime, (failure) => logFailure('customerHasPrime', failure))
  }, [])
  return hasPrime
}

const FreightOptionsPlaceholder = () => (
  <View style={list}>
    {['first', 'second', 'third'].map((row) => (
      <ShimmerLine key={row} blocks={[30, 30, 30]} height={20} style={{ marginVertical: 16 }} />
    ))}
  </View>
)

const block: ViewStyle = { padding: 16 }
const title: TextStyle = { fontSize: 16, fontWeight: 'bold', color: '#333333', marginBottom: 10 }
const list: ViewStyle = { paddingHorizontal: 16, borderRadius: 4, backgroundColor: 'white' }
