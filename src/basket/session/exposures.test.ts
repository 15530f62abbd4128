import { startPhone } from '../../../testing/phone'
import { basketClient } from './basketClient'

const ask = async (answer: { header?: string; experiments?: string[] }) => {
  const { shell } = startPhone()
  const components = answer.experiments?.map((experiment) => ({ rel: 'summary', experiment }))
  const headers = { 'X-Experiment': answer.header ?? '', 'Content-Type': 'application/json' }
  globalThis.fetch = async () => new Response(JSON.stringify({ components }), { headers })
  await basketClient('http://basket.example').get('/')
  return shell.calls.filter(({ operation }) => operation === 'trackADBAction').map(({ args }) => args)
}
const exposure = (details: object) => ['experiment:exposure', { details }]
const text = (id: number) => JSON.stringify({ p: 'frete', i: id, v: 0, o: null })
const broken = '{"p":'

test.each([
  ['nothing of an answer without any', {}, []],
  [
    'those of the header, in order',
    { header: '[{"p":"a","i":1,"v":"b","o":"c"},{"i":2}]' },
    [exposure({ project: 'a', experimentId: 1, variant: 'b', offerId: 'c' }), exposure({ experimentId: 2 })],
  ],
  ['nothing of a header without a list', { header: text(1) }, []],
  [
    'those of the components, without what is empty',
    { experiments: [text(3), '', text(4)] },
    [exposure({ project: 'frete', experimentId: 3 }), exposure({ project: 'frete', experimentId: 4 })],
  ],
  [
    "the header's alone where a component's can't be read",
    { header: '[{"i":5}]', experiments: [text(6), broken] },
    [exposure({ experimentId: 5 })],
  ],
])('reports %s', async (_case, answer, expected) => {
  jest.spyOn(console, 'warn').mockImplementation()
  expect(await ask(answer)).toEqual(expected)
})
