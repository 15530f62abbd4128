import { useContext, useState, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { BlockBoundary, type BlockFallback } from '../core/failures'
import { AccountContext } from './session/AccountContext'
import { createAccountStore } from './store/accountStore'
import { AccountMessageView } from './views/AccountMessageView'
import { LoginFirst } from './views/LoginFirst'

/**
 * A screen of the account with a store of its own. A visitor logs in first. If it breaks, a retry makes a new store.
 */
export function AccountFrame({ name, children }: { name: string; children: ReactNode }) {
  const [store, setStore] = useState(createAccountStore)
  const { login } = useContext(AccountContext)
  const drawFailure: BlockFallback = (drawAgain) => {
    const beginAnew = () => {
      setStore(createAccountStore())
      drawAgain()
    }
    return <AccountMessageView onPressButton={beginAnew} />
  }
  if (login) return <LoginFirst isOpening={login === 'at opening'} />
  return (
    <BlockBoundary name={name} fallback={drawFailure}>
      <Provider store={store}>{children}</Provider>
    </BlockBoundary>
  )
}
