import { Fragment, useState, type ReactNode } from 'react'
import { useConnected } from '../../core/session'

/** What appeared without a connection lacks its pictures: it is drawn anew once there is one. */
export function DrawnOnline({ children }: { children: ReactNode }) {
  const connected = useConnected()
  const [drawn, setDrawn] = useState({ isOffline: connected === false, times: 1 })
  if (drawn.isOffline && connected) setDrawn({ isOffline: false, times: drawn.times + 1 })
  return <Fragment key={drawn.times}>{children}</Fragment>
}
