import { useState } from 'react'
import type { CartProduct } from '../../core/shell'
import { gate } from '../../core/timing'
import { nativeAddToCart } from '../shell/nativeBridge'

/** Hands a product to the shell's cart, once for presses that follow within a second. */
export function useAddToCart() {
  const [mayAdd] = useState(() => gate())
  return (product: CartProduct) => {
    if (mayAdd()) nativeAddToCart(product)
  }
}
