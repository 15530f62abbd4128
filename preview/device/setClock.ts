/** Moves this page's time, so that it runs on from the given moment. */
export function setClock(now: string) {
  const RealDate = Date
  const ahead = new RealDate(now).getTime() - RealDate.now()
  const current = () => RealDate.now() + ahead
  globalThis.Date = new Proxy(RealDate, {
    construct: (_date, given) => Reflect.construct(RealDate, given.length ? given : [current()]) as Date,
    apply: () => new RealDate(current()).toString(),
    get: (date, name) => (name === 'now' ? current : (Reflect.get(date, name) as unknown)),
  })
}
