/*
 * Shows the player's current picture and turns touches into calls on the player, which owns all
 * state; nothing is kept here. A loaded picture reports back through onLoaded, two invisible zones
 * step back and forth, and swipes in three directions go through the gesture detector, while the
 * downward one belongs to the layer. The header is left out during a halt, so that the picture can
 * be seen alone.
 */
import { Image, View, type ImageStyle, type ViewStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { FadeIn } from '../../brand_views'
import { useOpener } from '../../core/links'
import { Loading, SlidingLayer, Svg, Text, Touchable, useSwipes } from '../../design_kit'
import { PressArea } from '../../platform/PressArea'
import { StoryHeader } from './StoryHeader'
import type { Player } from './usePlayer'

/** A story over the whole screen: taps step, a long press halts it, swipes change the story, leave it or follow its link. */
export function StoryViewer({ player }: { player: Player }) {
  const { playback, story, slide, isLoading } = player
  const open = useOpener()
  const link = slide?.link
  // Closes first and opens the link 700 ms later, which gives the layer time to leave. The link
  // and the story's marks are held by this call, so closing can't lose them. On a picture without
  // a link, a swipe upwards does nothing.
  function follow() {
    if (!link) return
    player.close()
    setTimeout(() => open({ deeplink: link }, story?.marks), 700)
  }
  const swipes = useSwipes({
    testID: 'stories',
    up: follow,
    left: player.nextStory,
    right: player.previousStory,
  })
  // Both zones behave alike when held: after 150 ms the picture halts, and lifting the finger
  // calls letGo. Without the pair a halted story would have nothing here to set it going again.
  const zone = {
    ripple: 'transparent',
    delayLongPress: 150,
    onLongPress: player.pause,
    onPressOut: player.letGo,
  }
  // The key on the image changes with story and picture, so each one mounts afresh and the former
  // picture doesn't linger while the next loads. React Native calls onLoadEnd after a failed load
  // too, so a broken picture also reports to the player.
  return (
    <SlidingLayer
      aria-label={story?.title}
      whole
      visible={playback.isOpen}
      onBack={player.close}
      swipeDirection="down"
      onSwipe={player.close}
      style={{ backgroundColor: 'black' }}
    >
      <GestureDetector gesture={swipes}>
        <View style={{ flex: 1 }}>
          <Image
            key={`${playback.story} ${playback.picture}`}
            testID="story"
            source={{ uri: slide?.address }}
            resizeMode="stretch"
            onLoadEnd={player.onLoaded}
            style={whole}
          />
          {isLoading && (
            // Most pictures are there before anybody could see it.
            <FadeIn visible delay={300} style={middle}>
              <Loading size="lg" color="white" />
            </FadeIn>
          )}
          <PressArea {...zone} accessibilityLabel="Foto anterior" onPress={player.previous} style={left} />
          <PressArea {...zone} accessibilityLabel="Próxima foto" onPress={player.next} style={right} />
          {!playback.isPaused && story && (
            <StoryHeader story={story} playback={playback} onClose={player.close} />
          )}
          {link && (
            <Touchable onPress={follow} style={more}>
              <Svg image="icon-arrow" width={20} height={20} fill="white" rotate={180} />
              <Text size="sm" strong style={{ color: 'white' }}>
                Ver mais
              </Text>
            </Touchable>
          )}
        </View>
      </GestureDetector>
    </SlidingLayer>
  )
}

/**
 * Leaves the lowest 6% free of the picture; the spinner's box has the same height, to sit in the
 * picture's middle.
 */
const whole: ImageStyle = { width: '100%', height: '94%' }
const middle: ViewStyle = {
  position: 'absolute',
  width: '100%',
  height: '94%',
  alignItems: 'center',
  justifyContent: 'center',
}
/**
 * The zones leave the top 15% to the header and its close button, and the lowest 10% to the link.
 * On a view 800 high they end 80 above the bottom, while the link reaches up to 15 + 50 = 65.
 */
const left: ViewStyle = { position: 'absolute', left: 0, bottom: '10%', width: '15%', height: '75%' }
/**
 * Takes the height and place of the left zone but hangs on the right edge, so the inherited left
 * has to be cleared. Stepping on gets 80% of the width, stepping back 15%.
 */
const right: ViewStyle = { ...left, left: undefined, right: 0, width: '80%' }
const more: ViewStyle = {
  position: 'absolute',
  bottom: 15,
  width: '100%',
  height: 50,
  alignItems: 'center',
  justifyContent: 'center',
}
