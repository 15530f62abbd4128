import { View, Wrapper } from '../../design_kit'
import { ReviewsSection } from './ReviewsSection'
import type { RouteParams } from '../store/navigation'

/** All reviews of a product. */
export const ReviewsScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <Wrapper>
    <View>
      <ReviewsSection productId={id} full />
    </View>
  </Wrapper>
)
