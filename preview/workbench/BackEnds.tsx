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

/** Buttons that break a back end, or repair it. The screen opens anew after each press. */
export function BackEnds({ world, onChange, onFresh }: BackEndsProps) {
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
  /** Resets carts, orders, saved products and all other data. */
  async function startAfresh() {
    await fetch(`/worlds/${world}`, { method: 'DELETE' })
    setBroken({})
    onFresh()
    onChange()
  }
  return (
    <>
      <h2>Back ends</h2>
      <div className="choices">
        <button onClick={() => void startAfresh()}>start afresh</button>
      </div>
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
type BackEndsProps = {
  world: string
  /** Called when the back ends answer differently. */
  onChange: () => void
  /** Called when the data of the back ends was reset. */
  onFresh: () => void
}
