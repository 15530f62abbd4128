import { useLoginAtOnce } from '../../core/session'
import { NativeBridge } from '../../core/shell'
import { AccountMessageView } from './AccountMessageView'

/** Asks a visitor to log in. Who declines as the account opens leaves it. */
export function LoginFirst({ isOpening }: { isOpening: boolean }) {
  useLoginAtOnce(() => isOpening && NativeBridge.Navigation.closeShellContainer())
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
