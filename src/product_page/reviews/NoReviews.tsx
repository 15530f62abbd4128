import type { ViewStyle } from 'react-native'
import { getTextTransform, Text, Title, View } from '../../design_kit'
import { useBrand } from '../store/pageHooks'
import { Panel } from '../shared/Panel'
import { ReviewButton } from './ReviewButton'
import { Stars } from './Stars'

/** Shown while the product has no reviews. */
export function NoReviews({ productId }: { productId: string }) {
  const brand = useBrand()
  return (
    <Panel style={{ gap: 10 }}>
      <View inline style={heading}>
        <View style={{ flexShrink: 1, gap: 5 }}>
          <Title size="sm" spacing={null}>
            {getTextTransform(brand, 'Avaliações')}
          </Title>
          <Stars average={0} />
        </View>
        <ReviewButton productId={productId} />
      </View>
      <Text>Nenhuma avaliação encontrada para este produto</Text>
    </Panel>
  )
}

const heading: ViewStyle = { justifyContent: 'space-between', alignItems: 'flex-start' }
