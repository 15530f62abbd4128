import { EventManager } from '../../../core/shell'

type Group = { correlator: string; members: number; isLoaded: boolean }

/** The ad groups of each page; a group exists while one of its ads is mounted. */
const groups = new Map<string, Group>()

/**
 * Adds an ad to the group of its page. `onTurn` gets the correlator that the group shares: the first ad at once, the
 * others when one of the group has loaded. Returns a function that leaves the group.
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
