/*
 * Follows the kit's dialog through opening, asking to be closed and sliding out, as a sheet and as
 * a page, and adds the closing button of the bottom sheet and the turn-taking on iOS. The dialog
 * never hides itself: tests count the calls to onHide and then, as the owner would, draw it anew
 * with `visible` changed.
 */
import { act, fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native'
import { Modal as PlatformModal, Platform } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { Text } from '../primitives/Text'
import { PanResponder } from '../sheets/PanResponder'
import { Modal, type ModalProps } from './Modal'

const theme = { brand: 'pilo' } as const
const sheet = (props: ModalProps) => (
  <Modal theme={theme} title="Parcelas" {...props}>
    <Text>12x sem juros</Text>
  </Modal>
)

test('only asks to be hidden, and stays until its owner hides it and it has slid out', async () => {
  const hide = jest.fn()
  const { rerender } = startPhone().draw(sheet({ visible: true, onHide: hide }))
  fireEvent.press(screen.getByRole('button', { name: 'Fechar: Parcelas' }))
  // Stands for Android's back key, which reaches a platform Modal as this event. With the press on
  // the header it makes two requests, and the sheet still stands.
  fireEvent(screen.UNSAFE_getByType(PlatformModal), 'requestClose')
  expect(hide).toHaveBeenCalledTimes(2)
  screen.getByText('12x sem juros')

  rerender(sheet({ visible: false, onHide: hide }))
  // Right after hiding, the content is still there, as it has to slide out first.
  screen.getByText('12x sem juros')
  await waitForElementToBeRemoved(() => screen.queryByText('12x sem juros'))
})

test('a page leads back and, unlike a sheet, has room for an option', () => {
  const [hide, rightOption] = [jest.fn(), () => <Text>Limpar</Text>]
  // First a sheet, whose header ignores the option, then the same dialog as a page, whose bar
  // draws it.
  const { rerender } = startPhone().draw(sheet({ visible: true, rightOption }))
  expect(screen.queryByText('Limpar')).toBeNull()
  rerender(sheet({ visible: true, navigation: true, rightOption, onHide: hide }))
  screen.getByText('Limpar')
  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }))
  // The button lies inside a bar that leads back as well; one press must count once.
  expect(hide).toHaveBeenCalledTimes(1)
})

test('a sheet at the bottom can be closed by who can neither drag nor press beside it', () => {
  const hide = jest.fn()
  // This is the kit's own sheet, not the PanResponder of react-native.
  startPhone().draw(
    <PanResponder visible onHide={hide}>
      <Text>Adicionado à cesta</Text>
    </PanResponder>,
  )
  fireEvent.press(screen.getByRole('button', { name: 'Fechar' }))
  expect(hide).toHaveBeenCalledTimes(1)
})

test('on iOS a dialog that takes the place of another rises once that is gone', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  jest.useFakeTimers()
  const both = (first: boolean) => (
    <>
      {sheet({ visible: first })}
      <Modal theme={theme} visible={!first}>
        <Text>Lojas</Text>
      </Modal>
    </>
  )
  const { rerender } = startPhone().draw(both(true))
  await screen.findByText('12x sem juros')
  rerender(both(false))
  // Midway the first dialog is still sliding out, and the second must not have risen yet.
  await act(() => jest.advanceTimersByTimeAsync(50))
  screen.getByText('12x sem juros')
  expect(screen.queryByText('Lojas')).toBeNull()
  await screen.findByText('Lojas')
  expect(screen.queryByText('12x sem juros')).toBeNull()
  // Puts Platform.OS back before the real clock returns, so later tests don't run as iOS.
  jest.restoreAllMocks()
  jest.useRealTimers()
})
