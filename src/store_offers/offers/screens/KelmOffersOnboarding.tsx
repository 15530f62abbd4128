/*
 * Leads a newcomer through a carousel of pages, with dots and two buttons below it. The carousel
 * reports the page it settles on to turnTo, which moves the dots and changes the buttons; the main
 * button only moves the carousel, and the state follows from the report. Skipping and finishing
 * end in the same function, which stores the mark, logs how far the customer came and hands
 * control back through onClose.
 */
import { useRef, useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { SnapCarousel, type SnapHandle } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { NativeBridge } from '../../../core/shell'
import { Button, Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import type { KelmOffersStore } from '../activation/KelmOffersStore'
import { trackFlowsenseEvent } from '../activation/trackFlowsenseEvent'
import { OnboardingDots, OnboardingPage, type OnboardingContent } from './OnboardingPage'

/** Explains the offers on a few pages that editors publish. Once read or skipped, they don't come back. */
export function KelmOffersOnboarding({ pages, storage, onClose }: OnboardingProps) {
  const carousel = useRef<SnapHandle>(null)
  const [current, setCurrent] = useState(0)
  // An index that never goes down, so swiping back doesn't lower the number that finish reports.
  const [furthest, setFurthest] = useState(0)

  function turnTo(page: number) {
    setCurrent(page)
    setFurthest(Math.max(furthest, page))
  }
  function finish() {
    // Not awaited, so the pages close without waiting for the storage.
    void storage.setViewedOnboarding()
    trackFlowsenseEvent('kelm_offers_location')
    // Skipping on the first page logs 1; going to the third and back to the first still logs 3.
    NativeBridge.Analytics.logEvent('KELM_TUTORIAL', { pages_tutorial: furthest + 1 })
    onClose()
  }
  // A single page is the last one from the start: it has no skip, and its main button finishes.
  const isOnLastItem = current === pages.length - 1
  return (
    <View style={screen}>
      <SnapCarousel
        ref={carousel}
        items={pages}
        itemWidth={screenWidth()}
        onSnapToItem={turnTo}
        renderItem={(page) => <OnboardingPage page={page} />}
      />
      <OnboardingDots count={pages.length} current={current} />
      <View style={actions}>
        <Button
          variant="primary"
          size="md"
          extended
          value={isOnLastItem ? 'ok, entendi' : 'próximo'}
          onPress={() => (isOnLastItem ? finish() : carousel.current?.snapToItem(current + 1))}
        />
        <View style={{ height: 44 }}>
          {!isOnLastItem && (
            <Touchable onPress={finish}>
              <Text style={[skip, { color: BrandManager.colors.primary }]}>pular</Text>
            </Touchable>
          )}
        </View>
      </View>
    </View>
  )
}
type OnboardingProps = { pages: OnboardingContent[]; storage: KelmOffersStore; onClose: () => void }

const screen: ViewStyle = { flex: 1, paddingVertical: '10%', backgroundColor: 'white' }
const actions: ViewStyle = { marginTop: '5%', paddingHorizontal: '20%' }
const skip: TextStyle = { padding: 12, fontWeight: 'bold', textAlign: 'center' }
