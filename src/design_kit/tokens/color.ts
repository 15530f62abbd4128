/*
 * Holds the kit's colours as tables, by role and often by shade, with the brand as the last key:
 * `color.grey.dark.vrun` is #505050. White, black and the translucent black are the same for all
 * brands and have no brand key. The release takes its type from this object, so a role added or
 * removed here changes what each release must supply. In `tertiary` only `vrun` has a colour, so
 * readers must expect undefined.
 */
import { everyBrand, type ByBrand } from './byBrand'

/**
 * The type allows undefined although each brand has a value, so a release may leave a brand
 * without a dark green.
 */
const darkGreen: ByBrand<string | undefined> = {
  ovra: '#66CE02',
  teka: '#66CE02',
  pilo: '#249948',
  vrun: '#72a24a',
}

/** The kit's palette. */
export const color = {
  white: '#fff',
  black: '#000',
  blackTranslucid: 'rgba(0,0,0,0.8)',
  primary: { ovra: '#e60014', teka: '#0433ff', pilo: '#ff6914', vrun: '#4d1d78' },
  secondary: { ovra: '#ffeb3b', teka: '#ffff00', pilo: '#781ed2', vrun: '#9867d3' },
  tertiary: { ...everyBrand<string | undefined>(undefined), vrun: '#9867d3' },
  ripple: { ovra: '#ffeb3b', teka: '#BFBFBF', pilo: '#781ed2', vrun: '#9867d3' },
  loading: { ovra: '#e60014', teka: '#0433ff', pilo: '#ff6914', vrun: '#9867d3' },
  error: {
    light: { ovra: '#FFEBEE', teka: '#f8bbd0', pilo: '#FDF0F1', vrun: '#ffb2c1' },
    medium: { ovra: '#e60014', teka: '#FF2B4E', pilo: '#DA2428', vrun: '#ff0045' },
  },
  success: {
    light: { ovra: '#DCEDC9', teka: '#dcedc8', pilo: '#DAFBE3', vrun: '#ccF5a8' },
    medium: { ovra: '#40cd28', teka: '#40cd28', pilo: '#249948', vrun: '#a0e666' },
    dark: darkGreen,
  },
  warning: {
    light: { ovra: '#fbeec1', teka: '#ffecb3', pilo: '#FDF7E2', vrun: '#ffe7a4' },
    medium: { ovra: '#F2C832', teka: '#ffc107', pilo: '#F6D13A', vrun: '#ffbc00' },
  },
  info: {
    light: { ovra: '#e1f5fe', teka: '#b3e5fc', pilo: '#EDF4FF', vrun: '#c5eefc' },
    medium: { ovra: '#24cbff', teka: '#00adef', pilo: '#324ADA', vrun: '#7ec5dd' },
  },
  grey: {
    lighter: { ovra: '#f1f1f1', teka: '#eee', pilo: '#eee', vrun: '#eee' },
    light: everyBrand('#ccc'),
    medium: everyBrand('#999'),
    dark: { ovra: '#666', teka: '#666', pilo: '#666', vrun: '#505050' },
    darker: everyBrand('#333'),
  },
}
