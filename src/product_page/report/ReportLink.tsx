import type { ViewStyle } from 'react-native'
import { Touchable } from '../../design_kit'
import { navigate } from '../store/navigation'
import { useFeature } from '../store/pageHooks'
import { usePageDispatch } from '../store/usePageState'
import { BrandLabel } from '../shared/BrandLabel'

/** Links to the form that reports an advertisement. */
export function ReportLink({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  if (!useFeature('report')) return null
  return (
    <Touchable
      accessibilityRole="link"
      onPress={() => dispatch(navigate('denuncie', { id: productId }))}
      style={toTheRight}
    >
      <BrandLabel strong color="primary">
        Denunciar anúncio
      </BrandLabel>
    </Touchable>
  )
}

const toTheRight: ViewStyle = { alignSelf: 'flex-end', paddingVertical: 10, paddingHorizontal: 15 }
