import { BrandManager } from '../brand'

const lower = (text: string) => text.toLowerCase()
const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)
const rules = { ovra: lower, vrun: lower, teka: capital, pilo: capital }

/** A label in the running brand's case. */
export const getTextStyled = (text = '') => rules[BrandManager.brand]?.(text) ?? text
