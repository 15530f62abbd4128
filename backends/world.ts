import { Hono, type Context } from 'hono'

export type AskedRequest = { method: string; path: string; query: Record<string, string>; body: unknown }

/** Replaces or delays a back end's own answer to matching requests. `times` limits how often. */
export type Fault = { match: string; status?: number; delay?: number; body?: unknown; times?: number }

/** The back ends' data for one test or visitor: what was saved, the requests, the faults, and the clock. */
export class World {
  readonly requests: AskedRequest[] = []
  faults: Fault[] = []
  private ahead = 0
  private readonly kept = new Map<string, unknown>()

  constructor(private readonly name: string) {}

  /** The path of the world's back ends on the server. */
  get path() {
    return `/worlds/${encodeURIComponent(this.name)}`
  }

  /** A value that a back end stores in this world, created at the first access. */
  keep<Value>(key: string, initial: () => Value): Value {
    if (!this.kept.has(key)) this.kept.set(key, initial())
    return this.kept.get(key) as Value
  }

  setClock(now: string) {
    this.ahead = new Date(now).getTime() - Date.now()
  }

  /** The world's current time, shifted by some hours. */
  time(hours = 0) {
    return new Date(Date.now() + this.ahead + hours * 3_600_000)
  }

  /** The hour of the day in São Paulo, which is three hours behind UTC. */
  get hour() {
    return this.time(-3).getUTCHours()
  }

  /** A time in the past, rounded to the hour so that it stays the same from one request to the next. */
  past(hours: number) {
    const hour = 3_600_000
    return new Date(Math.floor(this.time(-hours).getTime() / hour) * hour)
  }

  /** The newest fault that matches one of the request's lines and isn't used up. Counts as one use. */
  takeFault(lines: string[]) {
    const fault = this.faults.findLast(
      ({ match, times }) => times !== 0 && lines.some((line) => line.includes(match)),
    )
    if (fault?.times) fault.times--
    return fault
  }
}

export type BackEndVariables = { Variables: { world: World; origin: string } }
export type BackEndContext = Context<BackEndVariables>

/** Makes a back end, whose routes find their world and the server's address in `context.var`. */
export const backEnd = () => new Hono<BackEndVariables>({ strict: false })
