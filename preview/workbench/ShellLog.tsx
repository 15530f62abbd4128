/*
 * Shows what the phone's shell has recorded, by copying its links and calls into state twice a
 * second. While there is no shell, both lists are empty.
 */
import { useEffect, useState } from 'react'
import type { BridgeCall, SimulatedShell } from '../shell'

type Entry = { text: string; details?: string }
const shownEntries = 60
/**
 * Cuts the array's brackets off the arguments: ['tv', 2] is shown as "tv",2.
 */
const callText = ({ module, operation, args }: BridgeCall): Entry => ({
  text: `${module}.${operation}`,
  details: args.length ? JSON.stringify(args).slice(1, -1) : '',
})

/** The app's calls to the shell, newest first. */
export function ShellLog({ phone }: { phone: () => SimulatedShell | undefined }) {
  const [{ links, calls }, setLog] = useState<{ links: string[]; calls: BridgeCall[] }>({
    links: [],
    calls: [],
  })
  useEffect(() => {
    const timer = setInterval(() => {
      const shell = phone()
      // Copies the arrays, since React would skip the update if it got the same array with more
      // entries in it.
      setLog({ links: [...(shell?.links ?? [])], calls: [...(shell?.calls ?? [])] })
    }, 500)
    return () => clearInterval(timer)
  }, [phone])
  // Keys count from the oldest entry, so an entry keeps its key as newer ones arrive above it: of
  // three links, the newest has key 3.
  return (
    <>
      <h2>Links opened</h2>
      <ul className="log">
        {links.toReversed().map((link, index) => (
          <li key={links.length - index} className="link">
            {link}
          </li>
        ))}
      </ul>
      <h2>Asked of the shell</h2>
      <ul className="log">
        {calls
          .map(callText)
          .toReversed()
          .slice(0, shownEntries)
          .map(({ text, details }, index) => (
            <li key={calls.length - index}>
              <b>{text}</b> {details}
            </li>
          ))}
      </ul>
    </>
  )
}
