import { Pressable, View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, Placeholder, Text } from '../../../brand_views'
import type { ProductCellRecord } from '../../../core/api'
import { useLoad } from '../../../core/loading'
import { Image, Rating, Tab, Tabs } from '../../../design_kit'
import { screenHeight, screenWidth } from '../../../platform/screenSize'
import { ink } from '../parts/looks'
import { getProductInfo } from '../state/storeCatalog'
import { TrackingService } from '../tracking'
import { ProductDescription } from './ProductDescription'
import { TechnicalInformation } from './TechnicalInformation'

export function ProductInfoScreen({ prodId }: { prodId: string }) {
  const { state, reload } = useLoad(prodId, async () => {
    const product = await getProductInfo(prodId)
    if (!product) throw new Error('Produto sem resposta')
    return product
  })
  if (state.status === 'ready') return <ProductInfo prodId={prodId} product={state.data} />
  return (
    <View style={{ height: screenHeight() - 200 }}>
      {state.status === 'loading' ? <LoadingSpinner /> : <Placeholder onRetry={reload} />}
    </View>
  )
}

function ProductInfo({ prodId, product }: { prodId: string; product: ProductCellRecord }) {
  const { image, name, rating, numReviews, description, attributes } = product
  const side = screenWidth() / 1.75
  return (
    <View style={{ gap: 12 }}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => TrackingService.logKelmStoreAction('ProductInfoImagePress')}
      >
        <Image src={image} width={side} height={side} />
      </Pressable>
      <Text accessibilityRole="header" style={title}>
        {name}
      </Text>
      <View style={line}>
        <Text style={code}>(Cód. {prodId})</Text>
        {Boolean(rating && numReviews) && (
          <Rating size="xs" average={rating} quantity={numReviews} showCounter />
        )}
      </View>
      <Tabs initialPage={description ? 0 : 1}>
        {description ? (
          <Tab heading="descrição">
            <ProductDescription markup={description} />
          </Tab>
        ) : null}
        <Tab heading="informações técnicas">
          <TechnicalInformation properties={attributes?.[0]?.properties} />
        </Tab>
      </Tabs>
    </View>
  )
}

const title: TextStyle = { fontSize: 16, lineHeight: 22, color: ink }
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }
const code: TextStyle = { fontSize: 12, color: '#666' }
