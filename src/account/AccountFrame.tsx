import { useState, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { BlockBoundary, type BlockFallback } from '../core/failures'
import { createAccountStore } from './store/accountStore'
import { AccountMessageView } from './views/AccountMessageView'

/** One of the account's screens, with what it holds. If it breaks, it begins anew with nothing of that. */
export function AccountFrame({ name, children }: { name: string; children: ReactNode }) {
  const [store, setStore] = useState(createAccountStore)
  const drawFailure: BlockFallback = (drawAgain) => {
    const beginAnew = () => {
      setStore(createAccountStore())
      drawAgain()
    }
    return <AccountMessageView onPressButton={beginAnew} />
  }
  return (
    <BlockBoundary name={name} fallback={drawFailure}>
      <Provider store={store}>{children}</Provider>
    </BlockBoundary>
  )
}
