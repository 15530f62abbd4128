import { Rating, View, type RatingProps } from '../../design_kit'

/** A grade in stars, without the number of those who gave it. Screen readers hear it in words. */
export const Stars = ({ average, ...rating }: RatingProps) => (
  <View accessible accessibilityRole="image" accessibilityLabel={`Nota: ${average ?? 0} de 5 estrelas`}>
    <Rating size="xs" {...rating} showCounter={false} average={average} />
  </View>
)
