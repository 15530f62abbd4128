import type { ComponentType } from 'react'

/** A brand's own screen or plug-in: its name, and the function that loads it when first needed. */
// oxlint-disable-next-line typescript/no-explicit-any -- each slot has its own properties, known to those who draw it
export type BrandPlugin = { name: string; moduleCall: () => ComponentType<any> }
export type Plugin = ReturnType<BrandPlugin['moduleCall']>

type Slot = { load: () => Plugin; component?: Plugin }
const slots = new Map<string, Slot>()

/** Makes these the running brand's plug-ins; the later of two with one name counts. */
export function setPlugins(plugins: BrandPlugin[]) {
  slots.clear()
  for (const { name, moduleCall } of plugins) slots.set(name, { load: moduleCall })
}

export const hasPlugin = (name: string) => slots.has(name)

export function findPlugin(name: string) {
  const slot = slots.get(name)
  return slot && (slot.component ??= slot.load())
}
