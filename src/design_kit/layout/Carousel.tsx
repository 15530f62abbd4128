import { Children, type ReactNode } from 'react'
import { Wrapper } from '../dialogs/Wrapper'
import { View } from '../primitives/View'

/** The children side by side, each in a slot of one width; the row scrolls. */
export function Carousel({ children }: CarouselProps) {
  return (
    <Wrapper horizontal>
      {Children.map(children, (slide) => (
        <View style={{ width: 200, padding: 10 }}>{slide}</View>
      ))}
    </Wrapper>
  )
}
type CarouselProps = {
  children?: ReactNode
  /** Slots keep their width however many fit. */
  slidesToShow?: number
}
