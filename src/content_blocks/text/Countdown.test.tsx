import { act, render } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Countdown } from './Countdown'
import { ZembaTitle } from './ZembaTitle'

const minute = 60_000
const hour = 60 * minute
const day = 24 * hour

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-17T20:30:00') }))
afterEach(() => jest.useRealTimers())

test.each([
  ['days only when there are some', 2 * day + 5 * hour + 10 * minute, {}, 'termina em 02d 05h 09m 59s'],
  ['no days', 10 * minute, {}, 'termina em 00h 09m 59s'],
  ['whole days as hours on a clock', 26 * hour, { hideTimeStamps: true }, 'termina em 25:59:59'],
  ['its own prefix', minute, { message: 'Só mais' }, 'Só mais 00h 00m 59s'],
])('shows %s', (_case, left, props, line) => {
  startPhone()
  const screen = render(<Countdown finalDate={new Date(Date.now() + left)} {...props} />)
  // Its room is there before the time shows.
  expect(screen.getByText(/./)).not.toBeVisible()
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.getByText(line)).toBeVisible()
  act(() => jest.advanceTimersByTime(left))
  expect(screen.toJSON()).toBeNull()
})

test.each([
  ['the published title', { componentData: { contentTitle: 'Ofertas' }, children: 'Outro' }, ['Ofertas']],
  ['the given text where none is published', { componentData: {}, children: 'Outro' }, ['Outro']],
  ['nothing for an empty title', { componentData: { contentTitle: '' }, children: 'Outro' }, []],
])('heads a block with %s', (_case, props, titles) => {
  startPhone()
  const screen = render(<ZembaTitle {...props} />)
  expect(screen.queryAllByText(/./).map(({ props: { children } }) => children as string)).toEqual(titles)
})
