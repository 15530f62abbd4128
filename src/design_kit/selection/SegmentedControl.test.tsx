/*
 * Presses segments by name and collects the indexes that `onChange` reports, which come only after
 * the slide has ended.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { SegmentedControl, type SegmentedControlProps } from './SegmentedControl'

const draw = (props: Partial<SegmentedControlProps> = {}) => {
  const heard: number[] = []
  startPhone().draw(
    <SegmentedControl
      values={['casa', 'loja', 'armário']}
      disable={false}
      onChange={(index) => heard.push(index)}
      {...props}
    />,
  )
  return heard
}
const press = (name: string) => fireEvent.press(screen.getByRole('radio', { name }))

test('the pressed choice counts once its mark has arrived, also the one that holds already', async () => {
  const heard = draw({ selectedIndex: 1 })
  // Stands in for the layout that a test doesn't compute: (306 - 2 * 3) / 3 gives segments of 100.
  const track = { layout: { width: 306, height: 40 } }
  fireEvent(screen.getByRole('radio', { name: 'loja' }), 'layout', { nativeEvent: track })
  press('loja')
  await waitFor(() => expect(heard).toEqual([1]))
  press('armário')
  // Interrupts the slide to "armário", so its index 2 is never reported and only 0 follows.
  press('casa')
  await waitFor(() => expect(heard).toEqual([1, 0]))
  expect(screen.getByRole('radio', { name: 'casa', checked: true })).toBeTruthy()
})

test('takes no press while it is disabled', async () => {
  const heard = draw({ disable: true })
  press('loja')
  // Lets pending promises run before checking that nothing was reported.
  await act(async () => undefined)
  expect(screen.getByRole('radio', { name: 'casa', checked: true })).toBeTruthy()
  expect(heard).toEqual([])
})
