import { Placeholder } from '../brand_views'
import { useLoginAtOnce, useRetry } from '../core/session'

/** Asks a visitor to log in when the inbox opens, and offers it again with a button. */
export function VisitorsInbox() {
  useLoginAtOnce()
  const logIn = useRetry()
  return (
    <Placeholder
      icon="icon-profile"
      title="Faça login"
      message="Entre na sua conta para ver suas notificações"
      onRetry={logIn}
    />
  )
}
