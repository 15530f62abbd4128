import { useEffect, useEffectEvent } from 'react'
import { View, type ViewStyle } from 'react-native'
import { useSelector } from 'react-redux'
import { LoadingSpinner, Placeholder } from '../brand_views'
import { BrandManager } from '../core/brand'
import { trace, turnOnCatchUnhandledExceptions } from '../core/crash'
import { leaveBreadcrumb } from '../core/links'
import { anybody, openSession, useRetry, type SessionNews } from '../core/session'
import { brandPrefix, trackAdbMobileScreen } from '../core/tracking'
import { EmptyWishlist } from './EmptyWishlist'
import { followSession } from './followSession'
import type { WishlistConfigs } from './requests'
import { SavedProducts } from './SavedProducts'
import type { store } from './store'
import { useTopFavourites } from './useTopFavourites'
import { openWishlist, reloadWishlist } from './wishlistActions'
import type { WishlistItem } from './WishlistItem'

type State = ReturnType<ReturnType<typeof store>['getState']>

export function WishlistScreen({ onPressWishlistItem, ...given }: WishlistProps) {
  const { showLoadingSpinner, placeHolder, ...list } = useSelector(({ wishlist }: State) => wishlist)
  const { topFavourites, reload } = useTopFavourites(list)
  useOpening(given)
  const retry = useRetry(() => {
    reload()
    void reloadWishlist()
  }, anybody)

  if (showLoadingSpinner) {
    return (
      <View style={page}>
        <LoadingSpinner />
      </View>
    )
  }
  switch (placeHolder) {
    case 'emptyList':
      return <EmptyWishlist />
    case 'error':
      return <Placeholder onRetry={retry} />
    case null:
      return <SavedProducts {...list} topFavourites={topFavourites} onPressItem={onPressWishlistItem} />
  }
}

export type WishlistProps = SessionNews & {
  configs: WishlistConfigs
  /** Handles a press on a product, which otherwise opens the product's page. */
  onPressWishlistItem?: (item: WishlistItem, index: number) => void
}

/** Loads the list when the screen opens. */
function useOpening({ configs, ...session }: Omit<WishlistProps, 'onPressWishlistItem'>) {
  const open = useEffectEvent(() => {
    openSession(session)
    const leave = followSession()
    void openWishlist(configs)
    return leave
  })
  useEffect(() => {
    turnOnCatchUnhandledExceptions()
    trace('Wishlist didMount')
    leaveBreadcrumb('Wishlist didMount', { type: 'log' })
    trackAdbMobileScreen(`${brandPrefix(BrandManager.brand)}Favoritos`)
    return open()
  }, [])
}

const page: ViewStyle = { flex: 1, backgroundColor: '#EBEEF0' }
