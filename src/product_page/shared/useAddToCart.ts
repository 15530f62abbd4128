import { useState } from 'react'
import type { CartProduct } from '../../core/shell'
import { gate } from '../../core/timing'
import { nativeAddToCart } from '../shell/nativeBridge'

/** Puts a product into the shell's cart. Further taps within a second are ignored. */
export function useAddToCart() {
  const [mayAdd] = useState(() => gate())
  return (product: CartProduct) => {
    if (mayAdd()) nativeAddToCart(product)
  }
}
