import { Rating, type RatingProps } from '../../../design_kit'

/** A grade in stars, without the number of those who gave it. */
export const Stars = ({ average, ...rating }: RatingProps) => (
  <Rating
    size="xs"
    title="Nota"
    desc={`${average ?? 0} de 5 estrelas`}
    {...rating}
    showCounter={false}
    average={average}
  />
)
