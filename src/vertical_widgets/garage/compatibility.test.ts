import { onPressSeeCompatibility, type CompatibilityQuestion } from './compatibility'

const code = '001234-5'
const measurements = [{ value: '195/55R15' }, { value: '205/55R16' }]
const byMeasure = [{ id: 'dovrik[MEDIDA]', value: ['205/55R16'] }]
const accepts = () => Promise.resolve()
const refuses = () => Promise.reject(new Error('Nenhum produto'))
type Case = Partial<CompatibilityQuestion>

test.each<[string, Case, unknown]>([
  ['a vehicle without code and measures', { applyFilter: true }, null],
  ['a listing for all vehicles', { fipeCode: code }, null],
  ['one of the measures', { measurements, filters: byMeasure }, true],
  ['other measures', { measurements: measurements.slice(0, 1), filters: byMeasure }, 'incompatibleWarning'],
  ['a listing narrowed by code', { fipeCode: code, filtered: true, hasItems: true }, true],
  ['such a listing without products', { fipeCode: code, filtered: true }, 'incompatibleWarning'],
  ['products for any vehicle', { fipeCode: '000000-0', filtered: true, hasItems: true }, 'genericProduct'],
  ['a listing that it narrows for the first time', { fipeCode: code, applyFilter: true }, true],
  [
    'a filter that finds none',
    { fipeCode: code, applyFilter: true, filtered: true, hasItems: true, makeGarageRequest: refuses },
    'incompatibleWarning',
  ],
])('judges %s', async (_case, question, expected) => {
  const answer = onPressSeeCompatibility({ makeGarageRequest: accepts, ...question })
  const outcome = await answer.then(
    ({ compatibility }) => compatibility,
    ({ errorType }: { errorType: string }) => errorType,
  )
  expect(outcome).toBe(expected)
})

test('asks for the code of a vehicle, and on the tyre page for its measures', async () => {
  const makeGarageRequest = jest.fn(accepts)
  const question = {
    fipeCode: code,
    measurements,
    applyFilter: true,
    makeGarageRequest,
    filtered: true,
    hasItems: true,
  }
  await onPressSeeCompatibility(question)
  await onPressSeeCompatibility({ ...question, isTireCategory: true })
  expect(makeGarageRequest.mock.calls.map(([query]: string[]) => query)).toEqual([
    '&filter={"id":"dovrik[CODIGOFIPE]","value":"001234-5"}',
    '&filter={"id":"dovrik[MEDIDA]","value":"195/55R15"}&filter={"id":"dovrik[MEDIDA]","value":"205/55R16"}',
  ])
})
