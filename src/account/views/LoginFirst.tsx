import { useLoginAtOnce } from '../../core/session'
import { AccountMessageView } from './AccountMessageView'

/** What a visitor sees in place of the account, under the login where that is due. */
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

/** The account begins anew by itself when somebody has logged in. */
const nothing = () => undefined
