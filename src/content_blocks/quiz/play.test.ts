import { fresh, play, scoreOf, stateOf, type Run } from './play'

const questions = [{ right: 1 }, { right: 0 }, { right: undefined }]
const take = (...steps: Parameters<typeof play>[1][]) => steps.reduce<Run>(play, fresh)
const states = (run: Run) => questions.map((_question, place) => stateOf(run, place))

test.each<[string, Run, page: number, score: number, states: string[]]>([
  ['an answer before the start', take({ answer: 1 }), 0, 0, ['open', 'open', 'open']],
  ['a right answer', take('start', { answer: 1 }), 1, 1, ['chosen', 'open', 'open']],
  ['a change of mind', take('start', { answer: 0 }, { answer: 1 }), 1, 0, ['chosen', 'open', 'open']],
  [
    'going on before the answer shows',
    take('start', { answer: 1 }, 'goOn'),
    1,
    1,
    ['chosen', 'open', 'open'],
  ],
  ['the next question', take('start', { answer: 1 }, 'reveal', 'goOn'), 2, 1, ['revealed', 'open', 'open']],
  [
    'a second start',
    take('start', { answer: 1 }, 'reveal', 'goOn', 'start'),
    2,
    1,
    ['revealed', 'open', 'open'],
  ],
  ['another try', take('start', { answer: 1 }, 'reveal', 'goOn', 'restart'), 0, 0, ['open', 'open', 'open']],
])('%s', (_case, run, page, score, expected) => {
  expect([run.page, scoreOf(run, questions), states(run)]).toEqual([page, score, expected])
})

test('a question without a right answer can’t be won', () => {
  const turn = ['reveal', 'goOn'] as const
  const run = take('start', { answer: 1 }, ...turn, { answer: 0 }, ...turn, { answer: 3 }, ...turn)
  expect([run.page, scoreOf(run, questions)]).toEqual([4, 2])
})
