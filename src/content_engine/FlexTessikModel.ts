import type { ComponentData } from '../core/api'

/** A published block that a screen has prepared: its kind, its place, and the data that it draws. */
export type FlexTessikModel = {
  type: string
  position?: string
  // oxlint-disable-next-line typescript/no-explicit-any -- the data of each kind of model is its block's own
  content?: { children?: any }
  tessikInfo?: { tessikName?: string; tessikType?: string }
  component?: ComponentData
  data?: unknown
}
