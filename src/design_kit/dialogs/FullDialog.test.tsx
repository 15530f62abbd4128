import { act, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { Text } from '../primitives/Text'
import { FullDialog } from './FullDialog'

const dialog = (text: string, visible?: boolean) => (
  <FullDialog key={text} visible={visible} onClose={() => undefined}>
    <Text>{text}</Text>
  </FullDialog>
)

test.each([
  ['closes', (isFirst: boolean) => [dialog('CPF', isFirst), dialog('ativado', !isFirst)]],
  ['is dropped', (isFirst: boolean) => [isFirst && dialog('CPF'), !isFirst && dialog('ativado')]],
])('on iOS a dialog comes up only once the one that %s before it has gone', async (_how, dialogs) => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  jest.useFakeTimers()
  const { rerender, unmount } = startPhone().draw(<>{dialogs(true)}</>)
  await screen.findByText('CPF')
  rerender(<>{dialogs(false)}</>)
  await act(() => jest.advanceTimersByTimeAsync(50))
  expect(screen.queryByText('ativado')).toBeNull()
  await screen.findByText('ativado')
  expect(screen.queryByText('CPF')).toBeNull()
  // The next case begins once this dialog has gone, too.
  unmount()
  jest.runAllTimers()
  jest.restoreAllMocks()
  jest.useRealTimers()
})
