/*
 * Checks how the body of an answer is read, with fetch replaced by a stub whose replies have
 * status 200. Only the text, its declared type and the caller's Accept header decide the outcome.
 */
import { send } from './http'

const page = '<!DOCTYPE html><title>Voltamos já</title>'
const answerWith = (text: string, type: string) => {
  globalThis.fetch = async () => new Response(text, { headers: { 'Content-Type': type } })
}
const ask = (headers?: Record<string, string>) =>
  send('http://back.end', { method: 'GET', path: '/orders', headers })

// In the first case the list's null goes and {"c":null} stays as {}, so two entries become one.
// The last text contains the word null but isn't JSON, and comes back unchanged.
test.each([
  ['JSON without what is null in it', 'application/json', '{"a":null,"b":[null,{"c":null}]}', { b: [{}] }],
  ['a bare null like an empty answer', 'application/json', 'null', ''],
  ['an empty answer', 'application/json', '', ''],
  ['JSON that calls itself text', 'text/plain', '[1]', [1]],
  ['text', 'text/plain', 'null e void', 'null e void'],
])('reads %s', async (_case, type, text, data) => {
  answerWith(text, type)
  expect((await ask()).data).toEqual(data)
})

// The last page is recognised by its beginning alone, despite the line break before it and its
// small letters.
test.each([
  ['broken JSON', 'application/json', '{"a":'],
  ['a maintenance page', 'text/html', page],
  ['a maintenance page that calls itself text', 'text/plain', `\n${page.toLowerCase()}`],
])('%s is a failure, though its status is good', async (_case, type, text) => {
  answerWith(text, type)
  await expect(ask()).rejects.toThrow('Resposta ilegível')
})

test('a page that is asked for comes as its text', async () => {
  answerWith(page, 'text/html')
  expect((await ask({ Accept: 'text/html' })).data).toBe(page)
})
