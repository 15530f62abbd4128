import { useLoginAtOnce } from '../../core/session'
import { AccountMessageView } from './AccountMessageView'

/** Shown to a visitor in place of the account. It opens the login at once if that is due. */
export function LoginFirst({ isDue }: { isDue: boolean }) {
  useLoginAtOnce(isDue)
  return (
    <AccountMessageView
      typeMessage="LOGIN"
      title="Faça login"
      description="Entre na sua conta para ver seus pedidos e vales."
      onPressButton={nothing}
    />
  )
}

/** Nothing to retry: the account restarts by itself after a login. */
const nothing = () => undefined
