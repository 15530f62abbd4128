/*
 * Draws one mark for each slide in a row near the foot, in the form the brand asks for. Dots just
 * show the current slide; bars also report the index of a press, which Slideshow uses to move its
 * carousel.
 */
import { Pressable, View, type ViewStyle } from 'react-native'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { raised } from '../../../platform/raised'
import { screenWidth } from '../../../platform/screenSize'

/** Tells which slide of how many shows: by dots, or by bars that lead to their slide. */
export function SlideMarks({ count, current, onPress }: SlideMarksProps) {
  const { brand, colors } = BrandManager
  // Decided before the count is checked, so a single slide still has its dot.
  if (hasDots[brand])
    return (
      <View style={row}>
        {range(count).map((index) => (
          <View
            key={index}
            style={[
              dot,
              index === current
                ? { backgroundColor: colors.primary }
                : { ...otherDot, borderColor: colors.gray },
            ]}
          />
        ))}
      </View>
    )
  // One slide leaves nothing to choose, and stopping here also keeps a count of 0 out of the
  // division below.
  if (count < 2) return null
  // On a screen 390 wide, 5 slides would allow 58 and get the most, 40; 10 slides get 19. The 20
  // taken off covers the margins of 5 on each side and leaves a further 10 per bar.
  const width = Math.min(40, screenWidth() / count - 20)
  return (
    <View style={row}>
      {range(count).map((index) => (
        <Pressable
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${index + 1} de ${count}`}
          aria-selected={index === current}
          hitSlop={8}
          onPress={() => onPress(index)}
          style={[bar, { width, backgroundColor: index === current ? colors.primary : 'white' }]}
        />
      ))}
    </View>
  )
}
type SlideMarksProps = { count: number; current: number; onPress: (index: number) => void }

const range = (count: number) => Array.from({ length: count }, (_, index) => index)

const row: ViewStyle = {
  position: 'absolute',
  bottom: 10,
  width: '100%',
  flexDirection: 'row',
  justifyContent: 'center',
}
const dot: ViewStyle = {
  width: 25,
  height: 10,
  marginHorizontal: 5,
  borderRadius: 2,
  borderWidth: 1,
  borderColor: 'white',
}
/**
 * A transform leaves the layout alone, so the row doesn't shift when another dot becomes current.
 */
const otherDot: ViewStyle = { transform: [{ scale: 0.9 }] }
/**
 * Just 3 high; the hitSlop of 8 makes the area for a finger 19.
 */
const bar: ViewStyle = { height: 3, marginHorizontal: 5, ...raised(2) }
const hasDots: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }
