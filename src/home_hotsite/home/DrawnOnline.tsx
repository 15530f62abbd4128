import { Fragment, useState, type ReactNode } from 'react'
import { useConnected } from '../../core/session'

/**
 * Mounts its content anew once there is a connection, if it appeared without one: pictures that failed to load would
 * stay missing.
 */
export function DrawnOnline({ children }: { children: ReactNode }) {
  const connected = useConnected()
  const [drawn, setDrawn] = useState({ isOffline: connected === false, times: 1 })
  if (drawn.isOffline && connected) setDrawn({ isOffline: false, times: drawn.times + 1 })
  return <Fragment key={drawn.times}>{children}</Fragment>
}
