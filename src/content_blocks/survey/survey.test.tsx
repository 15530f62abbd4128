/*
 * Runs the whole survey on a simulated phone, from the wrapper's check of the kept date to the
 * requests that record an answer. `start` sets the clock, the customer, the switches and the
 * device's storage, and returns the steps that the tests are made of. Time is faked, so the
 * survey's delays pass only when a test lets them. Results are read from the screen, the requests,
 * the storage and the calls to the shell.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone, type PhoneOptions } from '../../../testing/phone'
import { NetPromoterScoreWrapper } from './NetPromoterScoreWrapper'

const kept = 'NET_PROMOTER_SCORE_LIMIT_DATE_KEY:home'

/**
 * `until` is written to the storage as it stands, so a date needs its JSON quotes and nonsense can
 * be kept as well.
 */
function start(options: PhoneOptions & { features?: object; until?: string } = {}) {
  const { features, until, ...phoneOptions } = options
  // Noon on 17 December 2026, as months count from 0. The kept dates below are chosen around this
  // moment.
  jest.useFakeTimers({ now: new Date(2026, 11, 17, 12) })
  // The caller's options come last: an explicit `customer: undefined` replaces ana and makes a
  // visitor.
  const phone = startPhone({ customer: 'ana', remoteConfigs: { features } as object, ...phoneOptions })
  if (until) phone.shell.storage[kept] = until
  // Even 0 milliseconds are of use: they let waiting promises settle and the result be drawn.
  const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
  return {
    ...phone,
    pass,
    // The first pass lets the kept date load, which mounts the content and starts its timer; the
    // second runs out the four seconds until it shows.
    open: async () => {
      phone.draw(<NetPromoterScoreWrapper screen="home" style={{ backgroundColor: 'white' }} />)
      await pass()
      await pass(4000)
    },
    press: (name: string) => fireEvent.press(screen.getByLabelText(name)),
    /** In the same instant: nothing is drawn in between. */
    pressTwice: (name: string) => {
      // Found once and pressed twice within one `act`, so both presses meet the handlers of the
      // same render. A guard that waits for the next render would let the second one through.
      const button = screen.getByLabelText(name)
      act(() => {
        fireEvent.press(button)
        fireEvent.press(button)
      })
    },
    /** What the event collector was told: of scores with what is to improve, of reviews with the answer. */
    told: async () =>
      (await phone.requests()).flatMap(({ path, body }) => {
        // Unpacked before the path is looked at, so each request made in these tests needs a body
        // with `data`.
        const { score, suggestion, customerReviewed } = (body as { data: Record<string, unknown> }).data
        return path.includes('net-promoter')
          ? [[path.split('/').at(-1), score, suggestion ?? customerReviewed]]
          : []
      }),
  }
}
const reviewed = { npsPromoterStoreReview: { enabled: true } }
const unreviewed = { npsPromoterStoreReview: { enabled: false } }

// The limit itself still counts as this month: a date kept for exactly noon holds the survey back,
// one a second earlier does not. Text that cannot be parsed counts as no date.
test.each([
  ['a visitor', { customer: undefined }, false],
  ['whom it asked this month', { until: '"17/12/2026 12:00:00"' }, false],
  ['whom it asked long ago', { until: '"17/12/2026 11:59:59"' }, true],
  ['whose device kept nonsense', { until: '{{' }, true],
])('whether it asks %s', async (_case, options, expected) => {
  jest.spyOn(console, 'warn').mockImplementation()
  const { open } = start(options)
  await open()
  expect(screen.toJSON() !== null).toBe(expected)
})

test('takes a score and what to improve once, thanks, goes away and stays away for a month', async () => {
  const { open, press, pressTwice, pass, told, shell } = start()
  await open()
  // No score is marked yet, so the button is disabled and the slide stays.
  press('CONFIRMAR')
  press('Nota 6')
  pressTwice('CONFIRMAR')
  // Nothing is written yet, and nothing may be sent.
  press('ENVIAR')
  await pass()
  expect(await told()).toEqual([])
  fireEvent.changeText(screen.getByPlaceholderText('Comente aqui'), 'Mais fotos')
  pressTwice('ENVIAR')
  await waitFor(async () => expect(await told()).toEqual([['score-selection', 6, 'Mais fotos']]))
  // One month after the answer, which came four seconds past noon because the survey had to appear
  // first.
  expect(shell.storage[kept]).toBe('"17/01/2027 12:00:04"')
  expect(screen.getByText('Obrigado!')).toBeOnTheScreen()
  // Four seconds until it starts to leave, then 200 milliseconds of fading.
  await pass(4000)
  await pass(200)
  expect(screen.queryByText('Obrigado!')).toBeNull()
  // The wrapper stays mounted and remembers the answer, so the next customer on this device is not
  // asked either.
  act(() => shell.logout())
  act(() => shell.login('bruno'))
  await pass(5000)
  expect(screen.queryByLabelText('CONFIRMAR')).toBeNull()
})

test('out of sight it takes no touches', async () => {
  const { draw, pass } = start()
  draw(<NetPromoterScoreWrapper screen="home" />)
  await pass()
  // One millisecond short of the delay. The content is mounted by then but hidden, and a query by
  // role passes over hidden elements.
  await pass(3999)
  expect(screen.queryByRole('button', { name: 'CONFIRMAR' })).toBeNull()
  await pass(1)
  expect(screen.getByRole('button', { name: 'CONFIRMAR' })).toBeOnTheScreen()
})

test('a refused score leaves the thanks, and the device asks again', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const { open, press, pass, shell, breakBackEnd } = start({ features: unreviewed })
  await breakBackEnd({ match: 'score-selection', status: 503 })
  await open()
  press('Nota 9')
  press('CONFIRMAR')
  // Longer than the 4.2 seconds an answered survey takes to leave. As the score was not recorded,
  // the thanks stay and no date is kept.
  await pass(6000)
  expect(screen.getByText('Obrigado!')).toBeOnTheScreen()
  expect(shell.storage[kept]).toBeUndefined()
})

/**
 * With `evaluateButtonEnabled` the rating waits for the review button; without it the rating opens
 * as soon as the score is given.
 */
const inApp = (evaluateButtonEnabled: boolean) => ({
  ...reviewed,
  npsInAppRating: { enabled: true, extras: { evaluateButtonEnabled } },
})
const score = ['score-selection', 10, '']
const store = ['https://lojas.example/app']

// The order of events matters. A refusal is told after the score, an agreement before it. Each
// answer is pressed twice and must still be told once.
test.each([
  ['not now', reviewed, 'AGORA NÃO', [score, ['store-review', 10, 'NÃO']], [], 0],
  ['in the store', reviewed, 'AVALIAR', [['store-review', 10, 'SIM'], score], store, 0],
  ['in the app', inApp(true), 'AVALIAR', [['store-review', 10, 'SIM'], score], [], 1],
  ['after the rating came by itself', inApp(false), 'AGORA NÃO', [score, ['store-review', 10, 'NÃO']], [], 1],
])('a review: %s', async (_case, features, answer, events, links, ratings) => {
  const { open, press, pressTwice, told, shell } = start({ features })
  await open()
  press('Nota 10')
  press('CONFIRMAR')
  pressTwice(answer)
  await waitFor(async () => expect(await told()).toEqual(events))
  expect(shell.links).toEqual(links)
  expect(shell.calls.filter(({ operation }) => operation === 'openInAppRating')).toHaveLength(ratings)
})

// The review is switched on here, yet these brands go from the score straight to the thanks, with
// no button to confirm.
test.each(['ovra', 'vrun'] as const)('%s takes a 10 at a touch, and asks for no review', async (brand) => {
  const { open, press, told } = start({ brand, features: reviewed })
  await open()
  press('Nota 10')
  expect(screen.getByText('obrigado!')).toBeOnTheScreen()
  await waitFor(async () => expect(await told()).toEqual([score]))
})
