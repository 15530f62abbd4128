import { showAlert } from '../platform/alert'
import type { WishlistItem } from './WishlistItem'
import { removeFromWishlist } from './removeFromWishlist'

export const askToRemove = (item: WishlistItem) =>
  showAlert(
    'Atenção',
    'Deseja realmente remover este produto da lista de favoritos?',
    [
      { text: 'Cancelar', style: 'cancel' },
      { text: 'Remover', onPress: () => void removeFromWishlist(item) },
    ],
    { cancelable: true },
  )
