import { countdownTo, formatResponse, isValidDate, validateFields } from './layetteRules'

const answers = {
  babyName: 'Alice',
  babyGender: 'surpresa',
  babyPredictedBirthDate: '25/12/2026',
  visibilityPublic: true,
}

test.each([
  ['25/12/2026', true],
  ['31/13/2024', false],
  ['30/02/2027', false],
  ['29/02/2028', true],
  ['25/12', false],
  ['1/1/27', false],
])('%s is a date: %s', (text, isDate) => expect(isValidDate(text)).toBe(isDate))

test('each answer that is missing or wrong has its own hint, and only a whole form gives a list', () => {
  const empty = { ...answers, babyName: ' ', babyGender: '', babyPredictedBirthDate: '' }
  expect(validateFields(empty)).toEqual({
    babyName: 'campo obrigatório',
    babyGender: 'campo obrigatório',
    babyPredictedBirthDate: 'campo obrigatório',
  })
  expect(validateFields({ ...answers, babyPredictedBirthDate: '31/13/2024' })).toEqual({
    babyPredictedBirthDate: 'data inválida',
  })
  expect(validateFields(answers)).toBeUndefined()
  expect(formatResponse({ ...answers, visibilityPublic: false })).toEqual({
    name: 'Alice',
    gender: 'surpresa',
    predictedBirthDate: '25/12/2026',
    visibility: 'private',
  })
})

test.each([
  ['26/01/2027', [1, 'meses para', 'o nascimento']],
  ['13/01/2027', [30, 'dias para o', 'nascimento']],
  ['24/12/2026', [10, 'dias para o', 'nascimento']],
  ['14/12/2026', [0, 'dias para o', 'nascimento']],
  ['13/12/2026', undefined],
  ['', undefined],
])('on the evening of 14/12/2026 a birth on %s is told as %j', (date, told) => {
  expect(countdownTo(date, new Date(2026, 11, 14, 22).getTime())).toEqual(told)
})
