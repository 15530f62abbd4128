import { ScrollView, View, type ViewStyle } from 'react-native'
import { PullToRefresh } from '../../design_kit'
import type { BffScreenResponse } from '../session/protocol'
import { useBffAction, useGlobalFetching } from '../session/useBffAction'
import { BFF_ACTIONS, BFF_COMPONENTS, BFF_SCREENS } from '../session/vocabulary'
import { getLocale } from '../texts/getLocale'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { CouponBanner } from '../views/coupon/CouponBanner'
import { getBasketScreenProps } from './basketScreenProps'
import { setOptmisticBasket } from './goToBasketSelection'
import { RefetchingBar } from './RefetchingBar'
import { Section } from './Section'
import { StoreInfoView } from './StoreInfoView'

const { DELIVERY, PRODUCT_LIST, SUMMARY } = BFF_COMPONENTS

/** The basket as the session describes it: where it goes, what is in it, and what it costs. */
export function BasketContent({ answer, onRefresh }: BasketContentProps) {
  const { storeInfo, shouldShowStoreInfo, shouldShowBasketSelectionLink } = getBasketScreenProps(answer)
  const { query: isRefetching } = useGlobalFetching()
  return (
    <View style={{ flex: 1 }}>
      {isRefetching && <RefetchingBar />}
      <ScrollView
        style={{ flex: 1 }}
        contentContainerStyle={{ padding: 10 }}
        refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} />}
      >
        {shouldShowBasketSelectionLink && <OtherBasketsLink />}
        {shouldShowStoreInfo ? (
          <View style={card}>
            <StoreInfoView {...storeInfo} />
          </View>
        ) : (
          <Section rel={DELIVERY.REL} answer={answer} />
        )}
        <CouponBanner basket={answer} />
        <Section rel={PRODUCT_LIST} answer={answer} />
      </ScrollView>
      <Section rel={SUMMARY} answer={answer} />
    </View>
  )
}
type BasketContentProps = { answer?: BffScreenResponse; onRefresh: () => void }

function OtherBasketsLink() {
  const { brandColor } = useBasketTheme()
  const [goToSelection] = useBffAction(BFF_SCREENS.BASKET, BFF_ACTIONS.GO_TO_BASKET_SELECTION, {
    onMutate: setOptmisticBasket,
  })
  return (
    <LoadingWrapper onPress={() => goToSelection()} style={link}>
      <Text style={{ color: brandColor }}>{getLocale().basketSelection.viewOthers}</Text>
    </LoadingWrapper>
  )
}

const card: ViewStyle = { padding: 12, marginBottom: 10, borderRadius: 4, backgroundColor: 'white' }
const link: ViewStyle = { alignSelf: 'flex-end', paddingVertical: 8, paddingHorizontal: 4 }
