import { useRef, useState } from 'react'
import { Image, Pressable, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { SnapCarousel, type SnapHandle } from '../../content_engine'
import { BrandManager } from '../../core/brand'
import { exploreColors } from '../exploreColors'
import { FullDialog } from '../../design_kit'
import tinder_swipe_onboarding_1 from '../pictures/tinder_swipe_onboarding_1.png'
import tinder_swipe_onboarding_2 from '../pictures/tinder_swipe_onboarding_2.png'

const pages = () => [tinder_swipe_onboarding_1, tinder_swipe_onboarding_2]

/** Shows how the cards are swiped, page by page. A tap leads on. */
export function SwipeOnboarding({ onComplete }: { onComplete: () => void }) {
  const { width, height } = useWindowDimensions()
  const [shown, setShown] = useState(0)
  const pager = useRef<SnapHandle>(null)
  const goOn = (page: number) =>
    page < pages().length - 1 ? pager.current?.snapToItem(page + 1) : onComplete()
  return (
    <FullDialog aria-label="Como jogar" transparent onClose={onComplete}>
      <SnapCarousel
        ref={pager}
        items={pages()}
        itemWidth={width}
        onSnapToItem={setShown}
        renderItem={(picture, page) => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Como jogar, ${page + 1} de ${pages().length}`}
            onPress={() => goOn(page)}
            style={{ backgroundColor: 'white' }}
          >
            <Image source={picture} resizeMode="contain" style={{ width, height }} />
          </Pressable>
        )}
      />
      <View pointerEvents="none" style={dots}>
        {pages().map((_picture, page) => (
          <View
            key={page}
            style={[
              dot,
              { backgroundColor: page === shown ? BrandManager.colors.primary : exploreColors.ground },
            ]}
          />
        ))}
      </View>
    </FullDialog>
  )
}

const dots: ViewStyle = {
  position: 'absolute',
  bottom: 24,
  alignSelf: 'center',
  flexDirection: 'row',
  gap: 8,
}
const dot: ViewStyle = { width: 10, height: 10, borderRadius: 5 }
