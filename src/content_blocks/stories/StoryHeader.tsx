/*
 * Shows how far a story has come and offers the way out. It keeps no clock of its own: each new
 * playback passed in moves the bars, and the close button just calls onClose. The bars take their
 * number from the story's slides and their fill from the playback.
 */
import { Easing, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { ProgressBar, Touchable } from '../../design_kit'
import { osName } from '../../platform/os'
import { screenHeight } from '../../platform/screenSize'
import { shareOf, tick, type Playback } from './playback'
import type { Story } from './readStories'
import { StoryBadge } from './StoryBadge'

/** A bar for each picture, and below them whose story it is and the way out. */
export function StoryHeader({ story, playback, onClose }: StoryHeaderProps) {
  // In the playback, story is an index, while the prop of that name is the story itself; hence the
  // other name here.
  const { story: index, picture } = playback
  // Pictures already seen count 1, those to come 0, and the current one the share of its time that
  // has passed. On the second of three pictures, with shareOf at 0.5, the bars get 1, 0.5 and 0.
  // Each fill eases linearly over one tick, so the steps join into an even movement.
  const share = (position: number) => (position === picture ? shareOf(playback) : Number(position < picture))
  return (
    <View style={[head, { top: belowCamera() }]}>
      <View aria-hidden style={bars}>
        {story.slides.map((_slide, position) => (
          <ProgressBar
            // Another picture starts at once where it is.
            key={`${index} ${picture} ${position}`}
            progress={share(position)}
            easingDuration={tick}
            easing={Easing.linear}
            style={bar}
            fillStyle={{ height: 3, backgroundColor: 'white' }}
          />
        ))}
      </View>
      <View style={line}>
        <StoryBadge size={35} />
        <Text numberOfLines={2} style={title}>
          {story.title}
        </Text>
        <Touchable accessibilityLabel="Fechar" onPress={onClose} style={close}>
          <Text style={cross}>X</Text>
        </Touchable>
      </View>
    </View>
  )
}
type StoryHeaderProps = { story: Story; playback: Playback; onClose: () => void }

/**
 * A share of the parent's height, on iOS alone: a screen 780 high gets 4%, one of 800 or more gets
 * 6%. Elsewhere the header starts at the very top.
 */
const belowCamera = () => (osName === 'ios' ? (screenHeight() < 800 ? '4%' : '6%') : 0)

const head: ViewStyle = { position: 'absolute', width: '100%', backgroundColor: 'rgba(0, 0, 0, 0.1)' }
const bars: ViewStyle = { flexDirection: 'row', gap: 5, paddingTop: 6, paddingLeft: 5, paddingRight: 10 }
/** Light grey that lets the picture through, or white wouldn't stand out. */
const bar: ViewStyle = { flex: 1, height: 3, backgroundColor: 'rgba(204, 204, 204, 0.5)' }
const line: ViewStyle = { height: 50, flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 10 }
/**
 * Shared by the title and the cross, which lie straight on the picture.
 */
const white: TextStyle = {
  color: 'white',
  fontWeight: 'bold',
  // It has to be legible on any picture.
  textShadowColor: 'rgba(0, 0, 0, 0.6)',
  textShadowRadius: 4,
}
const title: TextStyle = { ...white, flex: 1, fontSize: 16 }
/**
 * As high as the line and much larger than the letter, so that it is easy to hit.
 */
const close: ViewStyle = { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' }
const cross: TextStyle = { ...white, fontSize: 20 }
