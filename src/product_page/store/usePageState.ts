import { useDispatch, useSelector } from 'react-redux'
import type { PageDispatch, ProductState } from './productState'

/** Reads from the page's state. The component is rendered again when the result changes. */
export const usePageState = useSelector.withTypes<ProductState>()
export const usePageDispatch = useDispatch.withTypes<PageDispatch>()
