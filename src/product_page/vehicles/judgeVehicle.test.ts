import { judgeVehicle } from './judgeVehicle'

const product = (name: string, value: string) => ({
  attributes: [{ properties: [{ name, value, values: [value] }] }],
})
const part = product('Código FIPE', '001004-9, 005340-6')
const tyre = product('Medida', '195/55R15')
const measured = (value: string) => ({ fipeCode: '999999-9', measurements: [{ value }] })

test.each([
  ['a part for one of several vehicles', part, false, { fipeCode: '005340-6' }, undefined],
  ['a part for others', part, false, measured('175/65r14'), 'incompatible'],
  [
    'a part for others, and a vehicle nobody has measured',
    part,
    false,
    { fipeCode: '888888-8' },
    'incompatibleWarning',
  ],
  ['a part that names no vehicles', {}, false, measured('175/65r14'), 'incompatibleWarning'],
  ['a part, and a vehicle without a code', part, false, { fipeCode: '' }, 'incompatibleWarning'],
  ['a tyre of the vehicle’s measure', tyre, true, measured('195/55r15'), undefined],
  ['a tyre and a vehicle without measures', {}, true, measured(''), 'incompatibleWarning'],
  ['a tyre of another measure', tyre, true, measured('175/65r14'), 'incompatible'],
])('judges %s', async (_case, described, isTyre, vehicle, errorType) => {
  const verdict = await judgeVehicle(described, isTyre, vehicle).catch((misfit: unknown) => misfit)
  expect((verdict as { errorType?: string } | undefined)?.errorType).toBe(errorType)
})
