import type { PartFilter } from '../vehicles/partsSearch'

const widths =
  '385 380 360 350 330 325 320 315 305 300 295 285 280 275 265 255 250 245 240 235 225 215 205 200 195 190 185 ' +
  '180 175 170 165 160 155 151 150 146 145 141 140 135 130 120 110 100 90 80 70 60 40 37 35 33 32 31 30 29 27 ' +
  '26 25 24 21 20 18 16'
const ratios =
  '710 680 660 650 640 625 530 143 118 110 100 90 85 80 75 72 71 70 69 65 60 57 55 50 45 40 35 32 30 25 14.5 ' +
  '13.5 12.5 11.5 11 10.5 10.05 9 8 7'
const rims = '26 24 22.5 22 21 20 19 18 17.5 17 16 15 14 13 12 11 10 9 8 7 6'

/** What a tyre is measured by: width, profile and rim, each with the id of its filter. */
export const measures = [
  { key: 'width', name: 'Largura', filter: 'extra.LARGURADOPNEU', values: widths.split(' ') },
  { key: 'aspectRatio', name: 'Perfil', filter: 'extra.PERFILMM', values: ratios.split(' ') },
  { key: 'diameter', name: 'Aro', filter: 'extra.ARO', values: rims.split(' ') },
] as const
export type Measure = (typeof measures)[number]['key']
export type Measured = Partial<Record<Measure, string>>

/** A filter for each of these measures that is chosen. */
export const getTireArray = (chosen: Measured, keys?: readonly Measure[]): PartFilter[] =>
  measures.flatMap(({ key, filter }) => {
    const value = !keys || keys.includes(key) ? chosen[key] : undefined
    return value ? [{ id: filter, value, fixed: false }] : []
  })

/** The values with the empty choice in the middle, where the picker starts. */
export function pickerValues(values: readonly string[]) {
  const half = Math.floor(values.length / 2)
  return [...values.slice(0, half), '', ...values.slice(half)]
}
