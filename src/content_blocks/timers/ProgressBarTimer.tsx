/*
 * Draws the countdown to a final date and a bar for how much of the last day has gone by. Texts,
 * colours and picture come out of `componentData` through `textsOf`. The bar's share comes from
 * `useShareOfLastDay`, which reads the clock again each minute, while Countdown gets the same date
 * and shows the time left.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { textsOf, type BlockProps } from '../../content_engine'
import { BrandManager } from '../../core/brand'
import { ProgressBar } from '../../design_kit'
import { Banner } from '../media/banner/Banner'
import { Countdown } from '../text/Countdown'
import { useShareOfLastDay } from './useShareOfLastDay'

/** How far the last day before a final date has run: a picture, the time left, and a bar with a word at either end. */
export function ProgressBarTimer({ publicationData, componentData, configs, onPress }: BlockProps) {
  const { finalDate, mainText, textColor, firstText, lastText, image, ...colours } = textsOf(componentData)
  // Stands before the early return because React needs the same hooks in the same order at each
  // render. Without a date the share is 1/16, so the bar is never quite empty.
  const progress = useShareOfLastDay(finalDate)
  if (!publicationData || !componentData || !configs) return null

  const { backgroundColor = '#FC002C', progressBarColor = '#0E00FE' } = colours
  // Only the exact word "escuro" gives dark text; another value, or none, gives white.
  const color = textColor === 'escuro' ? BrandManager.colors.darkerGray : 'white'
  const { md, lg } = BrandManager.font.size
  const time: TextStyle = { color, fontSize: md }
  // Both captions may shrink, so a long one wraps instead of pushing the other out of the row.
  const caption: TextStyle = { flexShrink: 1, color, fontSize: lg }
  return (
    <View style={[box, { backgroundColor }]}>
      {image && (
        <Banner
          item={{ ...componentData, small: image }}
          hotsite={publicationData}
          configs={configs}
          onPress={onPress && (() => onPress(componentData))}
        />
      )}
      <View style={line}>
        <Countdown
          finalDate={finalDate}
          message={mainText}
          hideTimeStamps
          titleStyle={time}
          timerPrefixStyle={time}
        />
      </View>
      <View style={holder}>
        <ProgressBar
          aria-label="Tempo decorrido"
          progress={progress}
          easingDuration={1500}
          style={track}
          fillStyle={[fill, { backgroundColor: progressBarColor }]}
        />
      </View>
      <View style={marks}>
        <View style={mark} />
        <View style={mark} />
      </View>
      {(firstText || lastText) && (
        <View style={captions}>
          <Text style={caption}>{firstText}</Text>
          <Text style={[caption, { textAlign: 'right' }]}>{lastText}</Text>
        </View>
      )}
    </View>
  )
}

const box: ViewStyle = { width: '100%' }
const line: ViewStyle = { height: 25, marginVertical: 4, justifyContent: 'center' }
const holder: ViewStyle = { width: '90%', height: 30, alignSelf: 'center', justifyContent: 'center' }
/**
 * The height of 22 less the padding of 5 above and below leaves 12, which is the height of `fill`;
 * change them together.
 */
const track: ViewStyle = { height: 22, padding: 5, borderRadius: 20, backgroundColor: 'white' }
const fill: ViewStyle = { height: 12, borderRadius: 15 }
/**
 * Centred at 60% of the width, the two marks stand near 20% and 80% of the block. The bar's holder
 * runs from 5% to 95%, so they point at about 1/6 and 5/6 of its length.
 */
const marks: ViewStyle = {
  width: '60%',
  alignSelf: 'center',
  flexDirection: 'row',
  justifyContent: 'space-between',
}
const mark: ViewStyle = { width: 2, height: 10, backgroundColor: 'white' }
const captions: ViewStyle = {
  width: '90%',
  minHeight: 30,
  marginVertical: 5,
  alignSelf: 'center',
  flexDirection: 'row',
  justifyContent: 'space-between',
  gap: 12,
}
