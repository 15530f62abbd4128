import { Hono, type Context } from 'hono'

export type AskedRequest = { method: string; path: string; query: Record<string, string>; body: unknown }

/** What a request gets in place of its back end's own answer, as often as `times` says. */
export type Fault = { match: string; status?: number; delay?: number; body?: unknown; times?: number }

/** One test's or one visitor's back-end data: what it saves, what it asked, what is broken, and its time of day. */
export class World {
  readonly requests: AskedRequest[] = []
  faults: Fault[] = []
  private ahead = 0
  private readonly kept = new Map<string, unknown>()

  constructor(private readonly name: string) {}

  /** Where its back ends lie below the server's address. */
  get path() {
    return `/worlds/${encodeURIComponent(this.name)}`
  }

  /** What a back end saves in this world; made when first asked for. */
  keep<Value>(key: string, initial: () => Value): Value {
    if (!this.kept.has(key)) this.kept.set(key, initial())
    return this.kept.get(key) as Value
  }

  setClock(now: string) {
    this.ahead = new Date(now).getTime() - Date.now()
  }

  /** This world's time, moved by so many hours. */
  time(hours = 0) {
    return new Date(Date.now() + this.ahead + hours * 3_600_000)
  }

  /** A time in the past, in whole hours: what happened then doesn't move from one request to the next. */
  past(hours: number) {
    const hour = 3_600_000
    return new Date(Math.floor(this.time(-hours).getTime() / hour) * hour)
  }

  /** The newest fault that a request's line matches in one of its forms, unless it has been used up. */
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

/** A back end: its routes find their world in `context.var`, and the address that pictures lie at. */
export const backEnd = () => new Hono<BackEndVariables>({ strict: false })
