/*
 * Checks the draw of variants with 10,000 invented user ids, then the ways to override it. The
 * draw is a hash and not a random number, so the shares are the same in each run and the
 * tolerances can't fail by chance.
 */
import { experiment } from './experiment'

const settings = (weights: number[]) => ({
  experiments: { CAT_009_BBOX: { choices: ['NEW', 'OLD', 'CONTROL'], weights, enabled: true } },
})
const name = 'CAT_009_BBOX'
const users = Array.from({ length: 10000 }, (_, index) => `aparelho-${index}`)
const draw = (userId: string, weights: number[]) =>
  experiment({ userId, name, configuration: settings(weights) })[name]

test('assigns variants to users by weight, always the same one to each', () => {
  const variants = users.map((user) => draw(user, [0.45, 0.45, 0.1]))
  const shareOf = (variant: string) => variants.filter((one) => one === variant).length / users.length
  expect(shareOf('NEW')).toBeCloseTo(0.45, 1)
  expect(shareOf('OLD')).toBeCloseTo(0.45, 1)
  expect(Math.abs(shareOf('CONTROL') - 0.1)).toBeLessThan(0.02)
  expect(users.map((user) => draw(user, [0.45, 0.45, 0.1]))).toEqual(variants)
})

// The weights 0, 1, 0 end at 0, 1 and 1, so every place from 0 up to 1 falls to the second choice.
test('never assigns a variant without weight', () => {
  expect(new Set(users.map((user) => draw(user, [0, 1, 0])))).toEqual(new Set(['OLD']))
})

// These weights would always draw NEW, so OLD can only come from the address and OUT only from the
// caller.
test('the caller, or else the address, can name the variant', () => {
  const location = { query: { EXPERIMENT_CAT_009_BBOX: 'OLD' } }
  const request = { name, configuration: settings([1, 0, 0]), location }
  expect(experiment(request)).toEqual({ CAT_009_BBOX: 'OLD' })
  expect(experiment({ ...request, override: 'OUT' })).toEqual({ CAT_009_BBOX: 'OUT' })
})

test('throws for an experiment that isn’t configured', () => {
  expect(() => experiment({ name: 'PDP_010_AA', configuration: settings([1, 0, 0]) })).toThrow('PDP_010_AA')
})
