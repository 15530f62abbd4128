import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { useSelector } from 'react-redux'
import { LoadingSpinner, Placeholder } from '../brand_views'
import { BrandManager } from '../core/brand'
import { turnOnCatchUnhandledExceptions } from '../core/crash'
import { leaveBreadcrumb } from '../core/links'
import { brandPrefix, trackAdbMobileScreen } from '../core/tracking'
import { EmptyWishlist } from './EmptyWishlist'
import { followSession } from './followSession'
import { SavedProducts } from './SavedProducts'
import type { store } from './store'
import { useTopFavourites } from './useTopFavourites'
import type { WishlistProps } from './Wishlist'
import { openWishlist, reloadWishlist, syncTemporaryListToWishlist } from './wishlistActions'

type State = ReturnType<ReturnType<typeof store>['getState']>

export function WishlistScreen({ onPressWishlistItem, ...given }: WishlistProps) {
  const { showLoadingSpinner, placeHolder, ...list } = useSelector(({ wishlist }: State) => wishlist)
  const topFavourites = useTopFavourites(list.credentials.customerId)
  const isOpen = useOpening(given)

  if (!isOpen || showLoadingSpinner) {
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
      return <Placeholder onRetry={() => void reloadWishlist()} />
    case 'syncTemporaryListToWishlistError':
      return <Placeholder onRetry={() => void syncTemporaryListToWishlist()} />
    case null:
      return <SavedProducts {...list} topFavourites={topFavourites} onPressItem={onPressWishlistItem} />
  }
}

/** Loads the list as the screen opens. Until then the store still holds what was shown last. */
function useOpening(given: Omit<WishlistProps, 'onPressWishlistItem'>) {
  const [isOpen, setIsOpen] = useState(false)
  const open = useEffectEvent(() => {
    void openWishlist(given)
    setIsOpen(true)
  })
  useLayoutEffect(() => open(), [])
  useEffect(() => {
    turnOnCatchUnhandledExceptions()
    leaveBreadcrumb('Wishlist didMount', { type: 'log' })
    trackAdbMobileScreen(`${brandPrefix(BrandManager.brand)}Favoritos`)
    return followSession()
  }, [])
  return isOpen
}

const page: ViewStyle = { flex: 1, backgroundColor: '#EBEEF0' }
