/*
 * Leads through a row of polls to a closing page, all inside one scroller. The index picks the
 * page that Pager shows: with two questions, sending the first leads to index 1 and sending the
 * second to index 2, the closing page. The button there hands over to onFinish.
 */
import { useRef, useState } from 'react'
import { ScrollView, View, type ViewStyle } from 'react-native'
import { Pager, type BlockProps, type PublishedItem } from '../../content_engine'
import { Button, Text } from '../../design_kit'
import { screenWidth } from '../../platform/screenSize'
import { ZembaTitle } from '../text/ZembaTitle'
import { PollContainer } from './PollContainer'

/** Question after question, and thanks at the end. Each begins at its top, however far down the last one was answered. */
export function PollSeries({ questions, end, onFinish, ...page }: PollSeriesProps) {
  const [index, setIndex] = useState(0)
  const scroller = useRef<ScrollView>(null)
  // The target comes from the question's own place and isn't counted up from the current index, so
  // a repeated call leads to the same page.
  function goTo(place: number) {
    setIndex(place)
    // The scroller outlives the change of page and would otherwise keep its offset.
    scroller.current?.scrollTo({ y: 0 })
  }
  // The polls get the page's props first, so the theme, data and width that follow replace the
  // page's own.
  const pages = [
    ...questions.map((question, place) => (
      <PollContainer
        key={place}
        {...page}
        theme={undefined}
        componentData={question}
        width={screenWidth()}
        onSubmit={() => goTo(place + 1)}
      />
    )),
    <View key="end" style={thanks}>
      <ZembaTitle>{end.finalTitle}</ZembaTitle>
      <Text size="sm" style={{ marginHorizontal: 12 }}>
        {end.finalText}
      </Text>
      <Button
        variant="primary"
        value={end.finalButtonText}
        onPress={onFinish}
        style={{ margin: 12, marginTop: 24 }}
      />
    </View>,
  ]
  return (
    <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
      <Pager pages={pages} index={index} renderPage={(one) => one} />
    </ScrollView>
  )
}
type PollSeriesProps = BlockProps & {
  questions: PublishedItem[]
  end: Partial<Record<string, string>>
  /** May return a promise. */
  onFinish: () => unknown
}

const thanks: ViewStyle = { marginHorizontal: 10 }
