import type { Breakpoint } from '../tokens/medias'

export type { Breakpoint }
/** A value, or one for each width of the window; a phone has the narrowest. */
export type Responsive<Value> = Value | Partial<Record<Breakpoint, Value>>

export function onPhone<Value extends string | number | boolean>(
  value: Responsive<Value> | null | undefined,
) {
  return (typeof value === 'object' ? value?.xxs : value) ?? undefined
}
