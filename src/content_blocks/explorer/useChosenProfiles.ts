import { useState } from 'react'
import { orElse } from '../../core/failures'
import { useLoad } from '../../core/loading'
import { customerCookies } from '../../core/session'
import { afterPress, readChoice, type Profile } from './profiles'

const cookie = 'explorerCookie'
const cookies = customerCookies('explorer.customerId', { [cookie]: '[]' })

/** The profiles that the customer has chosen, which the device keeps; none is known until they have been read. */
export function useChosenProfiles(offered: Profile[]) {
  const [pressed, setPressed] = useState<Profile[]>()
  const { state } = useLoad(cookie, () =>
    orElse('explorerCookie error', [], async () => readChoice(await cookies.get(cookie))),
  )
  const choice = pressed ?? (state.status === 'ready' ? state.data : undefined)
  function press(profile: Profile) {
    const next = afterPress(profile, choice ?? [], offered)
    setPressed(next)
    void orElse('explorerCookie error', undefined, () => cookies.set(cookie, next))
  }
  return { choice, press }
}
