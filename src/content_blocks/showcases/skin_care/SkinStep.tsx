/*
 * Draws a routine as two rows, numbered headers above and a carousel of cards below. Both come
 * from the same list, so an index means the same step in each. When the carousel settles on a
 * card, the headers scroll along; scrolling the headers doesn't move the cards.
 */
import { useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { PreviewCarousel, textsOf, type BlockProps } from '../../../content_engine'
import { ZembaTitle } from '../../text/ZembaTitle'
import { headerWidth, StepHeader } from './StepHeader'
import { StepCard } from './StepCard'

/** A care routine in numbered steps, each with its advice and products. */
export function SkinStep({ componentData }: BlockProps) {
  const headers = useRef<ScrollView>(null)
  // Empty entries go before the numbering, which therefore has no gaps.
  const steps = componentData?.children?.filter(Boolean) ?? []
  // Stands after useRef, since hooks must run in the same order at each draw.
  if (!steps.length) return null
  return (
    <View>
      <ZembaTitle>{textsOf(componentData).publicationTitle}</ZembaTitle>
      <ScrollView ref={headers} horizontal showsHorizontalScrollIndicator={false}>
        {steps.map((step, index) => (
          <StepHeader
            key={index}
            title={textsOf(step).titleItem}
            index={index}
            isLast={index === steps.length - 1}
          />
        ))}
      </ScrollView>
      <PreviewCarousel
        items={steps}
        activeSlideAlignment="start"
        showPagination={false}
        itemBorderRadius={4}
        onSnapToItem={(index) => headers.current?.scrollTo({ x: index * headerWidth, animated: true })}
        renderItem={(step, index) => <StepCard step={step} index={index} />}
      />
    </View>
  )
}
