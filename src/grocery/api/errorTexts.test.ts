import { startPhone } from '../../../testing/phone'
import { HttpError, type HttpResponse } from '../../platform/http'
import { errorTexts } from './errorTexts'

const failure = (data?: unknown) =>
  new HttpError('HTTP 422', { method: 'GET', path: '/' }, data ? ({ data } as HttpResponse) : undefined)
const servers =
  'Ocorreu um erro em nossos servidores. Por favor entre em contato com ajuda@fennumarket.example'

test.each([
  ['several messages', failure({ errors: [{ message: 'A' }, null, { message: 'B' }] }), { title: 'A\nB\n' }],
  ['one error', failure({ errors: { message: 'A' } }), { title: 'A' }],
  ['a message', failure({ message: 'A/n  b' }), { title: 'Ocorreu um erro', text: 'A b' }],
  ['an empty list', failure({ errors: [] }), { title: 'Ocorreu um erro', text: servers }],
  ['no answer', failure(), { title: 'Falha na conexão', text: expect.stringContaining('internet') }],
  ['a refusal of ours', new Error('A'), { title: 'A' }],
  ['a fault of the program', new TypeError('undefined'), { title: 'Ocorreu um erro', text: servers }],
])('the customer reads of %s', (_case, error, texts) => {
  startPhone()
  expect(errorTexts(error)).toEqual({ ...texts, okButtonText: 'Ok, entendi' })
})

test('what says nothing stays silent', () => expect(errorTexts(new Error())).toBeUndefined())
