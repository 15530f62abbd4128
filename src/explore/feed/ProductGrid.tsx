/*
 * Renders the recommendations from the store and turns gestures into actions: a press opens a
 * product, the heart saves it, pulling down refreshes and reaching the end fetches more. The
 * results come back through the store, whose flags also decide what the footer shows. Inside
 * another page the grid gets a header with the button for profiles, and leaves loading at the end
 * to `RecommendationsScreen`, which listens for the `homeEndReached` event.
 */
import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { LoadingSpinner, ScalableText } from '../../brand_views'
import { BrandManager, type BrandKey } from '../../core/brand'
import { gate } from '../../core/timing'
import { LongList } from '../../design_kit'
import { ImageButton } from '../ImageButton'
import profile_gray from '../pictures/profile_gray.png'
import { ExploreButton } from '../products/ExploreButton'
import { ExploreProductCell } from '../products/ExploreProductCell'
import { addOrRemoveProductToWishlist } from '../products/favourites'
import { useExplore, useExploreDispatch } from '../store/exploreStore'
import { fetchRecommendations } from './feedActions'
import { loadMore, openFromFeed, refresh } from './listActions'

/** The feed's products, two in a row. Inside another page, that page's scrolling loads more. */
export function ProductGrid({ homePage, onShowProfiles }: ProductGridProps) {
  const dispatch = useExploreDispatch()
  const { recommendations, isRecommendationsRefreshing } = useExplore((state) => state.recommendations)
  // The number of columns stays at 2, but the images are sized for 4 in landscape: both 400 by 800
  // and 800 by 400 give 170.
  const { width, height } = useWindowDimensions()
  // Held in state so that the same gate judges successive presses across renders.
  const [mayOpen] = useState(() => gate())
  return (
    <LongList
      testID="recommendations"
      numColumns={2}
      data={recommendations}
      keyExtractor={({ prodId }, index) => `${prodId}-${index}`}
      renderItem={({ item, index }) => (
        <ExploreProductCell
          product={item}
          imageSize={width / (width < height ? 2 : 4) - 30}
          onPress={() => mayOpen() && dispatch(openFromFeed(item, index))}
          onPressFavorite={() => dispatch(addOrRemoveProductToWishlist(item))}
        />
      )}
      ListHeaderComponent={homePage ? <Header onShowProfiles={onShowProfiles} /> : null}
      ListFooterComponent={<Footer />}
      refreshing={isRecommendationsRefreshing}
      onRefresh={() => dispatch(refresh())}
      onEndReached={homePage ? undefined : () => void dispatch(fetchRecommendations())}
      onEndReachedThreshold={0.1}
    />
  )
}
type ProductGridProps = { homePage: boolean; onShowProfiles: () => void }

/**
 * Stands in for the navigation header, which the feed doesn't have when it is part of another
 * page.
 */
const Header = ({ onShowProfiles }: Pick<ProductGridProps, 'onShowProfiles'>) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', padding: 10 }}>
    <ScalableText style={{ flex: 1, fontSize: 18, fontWeight: 'bold' }}>
      produtos que você gosta!
    </ScalableText>
    <ImageButton source={profile_gray} label="Meu perfil" onPress={onShowProfiles} />
  </View>
)

/**
 * The end of the list is checked first, so neither button nor spinner appears once there is
 * nothing more to load. Otherwise an error gives a button to load more, where the brand has one,
 * and the spinner covers the remaining cases.
 */
function Footer() {
  const dispatch = useExploreDispatch()
  const { isRecommendationsEnd, errorOnFetchRecommendations } = useExplore((state) => state.recommendations)
  if (isRecommendationsEnd) return <View style={{ height: 10 }} />
  return (
    <View style={{ height: 60, justifyContent: 'center' }}>
      {errorOnFetchRecommendations && hasRetry[BrandManager.brand] ? (
        <ExploreButton title="Carregar mais produtos" onPress={() => dispatch(loadMore())} />
      ) : (
        <LoadingSpinner size="small" color={BrandManager.colors.primary} />
      )}
    </View>
  )
}
/**
 * With false, a brand keeps the spinner after an error instead of the button.
 */
const hasRetry: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: true, vrun: true }
