import { ScrollView, View, type ViewStyle } from 'react-native'
import { PullToRefresh } from '../../design_kit'
import type { BffScreenResponse } from '../bff/protocol'
import { BFF_ACTIONS, BFF_SCREENS } from '../bff/vocabulary'
import { CouponBanner } from '../coupon/CouponBanner'
import { useBffAction, useGlobalFetching } from '../session/useBffAction'
import { getLocale } from '../texts/getLocale'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { RefetchingBar } from '../views/RefetchingBar'
import { getBasketScreenProps } from './basketScreenProps'
import { BffDeliveryBlock } from './delivery/BffDeliveryBlock'
import { setOptmisticBasket } from './goToBasketSelection'
import { HandOver } from './delivery/HandOver'
import { BffProductList } from './lines/BffProductList'
import { Readable } from './Readable'
import { StoreInfoView } from './StoreInfoView'
import { ContinueButton } from './summary/ContinueButton'
import { SummaryBlock } from './summary/SummaryBlock'

/** The basket as the session describes it: where it goes, what is in it, and what it costs. */
export function BasketContent({ answer, onRefresh }: BasketContentProps) {
  const { delivery, productList, summary, storeInfo, ...shows } = getBasketScreenProps(answer)
  const { query: isRefetching } = useGlobalFetching()
  return (
    <View style={{ flex: 1 }}>
      {isRefetching && <RefetchingBar />}
      <ScrollView
        style={{ flex: 1 }}
        contentContainerStyle={{ padding: 10 }}
        refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} />}
      >
        {shows.shouldShowBasketSelectionLink && <OtherBasketsLink />}
        <Readable name="entrega" described={answer}>
          {shows.shouldShowStoreInfo ? (
            <View style={card}>
              <StoreInfoView {...storeInfo} />
              <HandOver {...delivery} />
            </View>
          ) : (
            <BffDeliveryBlock {...delivery} />
          )}
        </Readable>
        <CouponBanner basket={answer} />
        <Readable name="produtos" described={answer}>
          <BffProductList {...productList} />
        </Readable>
      </ScrollView>
      <Readable name="resumo" described={answer} instead={<ContinueButton />}>
        <SummaryBlock {...summary} />
      </Readable>
    </View>
  )
}
type BasketContentProps = { answer?: BffScreenResponse; onRefresh: () => void }

function OtherBasketsLink() {
  const { brandColor } = useBasketTheme()
  const [goToSelection] = useBffAction(BFF_SCREENS.BASKET, BFF_ACTIONS.GO_TO_BASKET_SELECTION, {
    opens: BFF_SCREENS.BASKET_SELECTION,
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
