import { Placeholder } from '../brand_views'
import { useLoginAtOnce, useRetry } from '../core/session'

/** Messages are for customers: a visitor logs in, at once or whenever he likes. */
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
