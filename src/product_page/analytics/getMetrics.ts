const switchedOff = ['cage', 'cage1', 'cage2', 'adobe', 'perimeterx', 'events']

/** Which measurements run. The comma-separated list disables those that it names, but enables `newAdobe`. */
export function getMetrics(list = ''): Record<string, boolean> {
  const named = list.split(',').map((name) => name.trim())
  const metrics = switchedOff.map((name) => [name, !named.includes(name)])
  return { ...Object.fromEntries(metrics), newAdobe: named.includes('newAdobe') }
}
