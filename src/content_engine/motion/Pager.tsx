import { useEffect, useRef, type ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { screenWidth } from '../../platform/screenSize'
import { unseen } from '../../platform/unseen'
import { SnapCarousel, type SnapHandle } from './SnapCarousel'

/**
 * Pages side by side, of which one shows: `index` turns them, and swipes don't. Those out of sight take no touches and
 * aren't read aloud.
 */
export function Pager<Page>({ pages, renderPage, index, pageWidth = screenWidth() }: PagerProps<Page>) {
  const carousel = useRef<SnapHandle>(null)
  useEffect(() => carousel.current?.snapToItem(index), [index])
  return (
    <SnapCarousel
      ref={carousel}
      isLocked
      items={pages}
      firstItem={index}
      width={pageWidth}
      itemWidth={pageWidth}
      renderItem={(page, position) => {
        const isHidden = position !== index
        return (
          <View aria-hidden={isHidden} style={[fill, isHidden && unseen]}>
            {renderPage(page, position)}
          </View>
        )
      }}
    />
  )
}
type PagerProps<Page> = {
  pages: Page[]
  renderPage: (page: Page, position: number) => ReactNode
  /** The page that shows. */
  index: number
  pageWidth?: number
}

const fill: ViewStyle = { flexGrow: 1, flexShrink: 1 }
