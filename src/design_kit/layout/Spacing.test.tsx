/*
 * Checks how the spacing levels of a box and the edge distances of a pin end up in the style that
 * reaches the platform.
 */
import { screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Pin } from './Pin'
import { Spacing } from './Spacing'

test('a side wins over all sides, and the platform never sees the levels', () => {
  startPhone().draw(
    <Spacing testID="box" padding="md" paddingTop="none" marginTop={{ xxs: 'sm', sm: 'none' }} />,
  )
  const box = screen.getByTestId('box')
  expect(box).toHaveStyle({ padding: 20, paddingTop: 0, marginTop: 15 })
  expect(box.props).not.toHaveProperty('padding')
})

test('a pin holds on to every edge but those at the number 0', () => {
  // The unnamed edges fall back to the text "0", which parses to 0; the left one resolves to the
  // number 0, which is falsy and gives undefined.
  startPhone().draw(<Pin testID="pin" top={{ xxs: 8 }} left={{ xxs: 0 }} />)
  expect(screen.getByTestId('pin')).toHaveStyle({ top: 8, bottom: 0, right: 0, left: undefined })
})
