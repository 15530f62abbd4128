import type { ViewStyle } from 'react-native'
import { View } from '../../design_kit'
import type { OfferRecord } from '../../offers'
import { useConfiguration, useCookie, useFeature } from '../store/pageHooks'
import { cashbackLines } from './cashbackLines'
import { PaymentLine } from './PaymentLine'

/** Payment by card through the group's wallet, with the cashback. */
export function CashbackInfo({ offer }: { offer: OfferRecord }) {
  const configuration = useConfiguration()
  const finance = useCookie('c_finance')
  const isOn = useFeature('cashback')
  if (!isOn) return null
  const { creditCard, brandCard } = cashbackLines({ offer, configuration, finance })
  if (!creditCard && !brandCard) return null
  return (
    <View style={lines}>
      <PaymentLine icon={{ image: 'icon-ivu-credit-card', width: 40, height: 22 }} words={creditCard} />
      <PaymentLine icon={{ image: 'icon-ivu-card', width: 40, height: 22 }} words={brandCard} />
    </View>
  )
}

const lines: ViewStyle = { gap: 12 }
