import { useSelector } from 'react-redux'
import type { AccountState } from '../store/accountStore'

/** The customer's current request, with the record that it is about. */
export function useAfterSales() {
  const state = useSelector(({ exchangeCanceledReducer }: AccountState) => exchangeCanceledReducer)
  return { ...state, record: state.data?.[0] ?? {} }
}
