/*
 * Draws the bar and reads the width of its fill from the rendered tree, first for single shares,
 * then in the middle of an animation under fake timers.
 */
import { act, screen } from '@testing-library/react-native'
import { StyleSheet, type ViewStyle } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { ProgressBar } from './ProgressBar'

/** How far the bar is filled, in per cent. */
function filled() {
  // The fill is the track's only child, so a further child before it would break this reading.
  const track = screen.toJSON()
  const fill = Array.isArray(track) ? undefined : track?.children?.[0]
  if (!fill || typeof fill === 'string') return undefined
  return parseFloat(String(StyleSheet.flatten(fill.props.style as ViewStyle).width))
}

test.each([
  [0.5, 50],
  [1.7, 100],
  [-0.2, 0],
  [undefined, 0],
  [NaN, 0],
])('a share of %p fills %p per cent at once', (progress, expected) => {
  startPhone().draw(<ProgressBar progress={progress} />)
  expect(filled()).toBe(expected)
})

test('moves on to a new share from wherever it is', () => {
  jest.useFakeTimers()
  const { rerender } = startPhone().draw(<ProgressBar progress={0.2} />)
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
  rerender(<ProgressBar progress={0.8} />)
  pass(150)
  const between = filled() ?? 0
  expect(between).toBeGreaterThan(20)
  expect(between).toBeLessThan(80)
  // The new move starts during the old one: 20 ms later the bar is still below 80, so it hasn't
  // jumped to the old target first.
  rerender(<ProgressBar progress={1} />)
  pass(20)
  expect(filled()).toBeLessThan(80)
  pass(400)
  expect(filled()).toBe(100)
})
