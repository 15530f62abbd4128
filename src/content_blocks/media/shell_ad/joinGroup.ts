import { EventManager } from '../../../core/shell'

type Group = { correlator: string; members: number; isLoaded: boolean }

/** The groups of each page; one lasts as long as an ad of it is there. */
const groups = new Map<string, Group>()

/**
 * Puts an ad among others of its page, and tells it their correlator when its turn has come: the first ad asks at once,
 * the others when one of the group has loaded. Gives the way out.
 */
export function joinGroup(name: string, onTurn: (correlator: string) => void) {
  const known = groups.get(name)
  const group = known ?? { correlator: randomNumber(), members: 0, isLoaded: false }
  groups.set(name, group)
  group.members++
  if (!known || known.isLoaded) onTurn(group.correlator)
  const listening = EventManager.addListener('adsDidLoad', (ad) => {
    if (ad?.correlator !== group.correlator) return
    group.isLoaded = true
    onTurn(group.correlator)
  })
  return () => {
    listening.remove()
    group.members--
    if (!group.members) groups.delete(name)
  }
}

const randomNumber = () => String(Math.trunc(Math.random() * 1e16))
