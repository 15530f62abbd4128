import { useState } from 'react'
import { cookieJar } from '../../core/cookies'
import { orElse } from '../../core/failures'
import { useLoad } from '../../core/loading'
import { afterPress, readChoice, type Profile } from './profiles'

const cookie = 'explorerCookie'

/** The profiles that the customer has chosen, which the device keeps; none is known until they have been read. */
export function useChoice(offered: Profile[]) {
  const [pressed, setPressed] = useState<Profile[]>()
  const { state } = useLoad(cookie, () =>
    orElse('explorerCookie error', [], async () => readChoice(await cookieJar.get(cookie))),
  )
  const choice = pressed ?? (state.status === 'ready' ? state.data : undefined)
  function press(profile: Profile) {
    const next = afterPress(profile, choice ?? [], offered)
    setPressed(next)
    void orElse('explorerCookie error', undefined, () => cookieJar.set(cookie, next))
  }
  return { choice, press }
}
