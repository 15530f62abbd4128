import { useState } from 'react'
import { backEnds, type BackEndName } from '../../backends/backEnds'

/** What can go wrong with a back end. */
const faults = {
  slow: { delay: 5000 },
  down: { status: 503 },
  garbled: { body: '<html>{"oops' },
}
type FaultName = keyof typeof faults
const names = Object.keys(backEnds) as BackEndName[]

/** One click breaks a back end and opens the screen anew, another mends it. */
export function BackEnds({ world, onChange }: { world: string; onChange: () => void }) {
  const [broken, setBroken] = useState<Partial<Record<BackEndName, FaultName>>>({})

  async function change(name: BackEndName, fault: FaultName) {
    const next = { ...broken, [name]: broken[name] === fault ? undefined : fault }
    setBroken(next)
    await fetch(`/worlds/${world}/control`, { method: 'DELETE' })
    for (const [match, chosen] of Object.entries(next)) {
      if (!chosen) continue
      const body = JSON.stringify({ match: ` /${match}/`, ...faults[chosen] })
      await fetch(`/worlds/${world}/control`, { method: 'POST', body })
    }
    onChange()
  }
  return (
    <>
      <h2>Back ends</h2>
      <table>
        <tbody>
          {names.map((name) => (
            <tr key={name}>
              <td>{name}</td>
              <td>
                {(Object.keys(faults) as FaultName[]).map((fault) => (
                  <button
                    key={fault}
                    aria-pressed={broken[name] === fault}
                    onClick={() => void change(name, fault)}
                  >
                    {fault}
                  </button>
                ))}
              </td>
            </tr>
          ))}
        </tbody>
      </table>
    </>
  )
}
