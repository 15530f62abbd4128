import { View, Wrapper } from '../../design_kit'
import type { RouteParams } from '../store/navigation'
import { ReviewsSection } from './ReviewsSection'

/** All reviews of a product. */
export const ReviewsScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <Wrapper>
    <View>
      <ReviewsSection productId={id} full />
    </View>
  </Wrapper>
)
