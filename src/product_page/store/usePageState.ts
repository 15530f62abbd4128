import { useDispatch, useSelector } from 'react-redux'
import type { PageDispatch, ProductState } from './productState'

/** What a component draws of the page's state; it is drawn again when that changes. */
export const usePageState = useSelector.withTypes<ProductState>()
export const usePageDispatch = useDispatch.withTypes<PageDispatch>()
