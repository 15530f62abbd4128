const switchedOff = ['cage', 'cage1', 'cage2', 'adobe', 'perimeterx', 'events']

/** Which measurements run: a list of names, divided by commas, turns them off, and the new one on. */
export function getMetrics(list = ''): Record<string, boolean> {
  const named = list.split(',').map((name) => name.trim())
  const metrics = switchedOff.map((name) => [name, !named.includes(name)])
  return { ...Object.fromEntries(metrics), newAdobe: named.includes('newAdobe') }
}
