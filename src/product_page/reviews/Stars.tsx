import { Rating, View, type RatingProps } from '../../design_kit'

/** A rating in stars, without the number of ratings. Screen readers read it as text. */
export const Stars = ({ average, ...rating }: RatingProps) => (
  <View accessible accessibilityRole="image" accessibilityLabel={`Nota: ${average ?? 0} de 5 estrelas`}>
    <Rating size="xs" {...rating} showCounter={false} average={average} />
  </View>
)
