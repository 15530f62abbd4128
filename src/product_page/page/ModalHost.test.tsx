import { act, screen, waitForElementToBeRemoved } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { openProductStore } from '../../../testing/productPage'
import { startPhone } from '../../../testing/phone'
import { hideModal } from '../store/page/hideModal'
import { showModal } from '../store/page/modal'
import { ModalHost } from './ModalHost'

test('shows a known dialog until it is hidden or another is requested', async () => {
  const phone = startPhone()
  const page = openProductStore({ id: '1294100' })
  phone.draw(
    <Provider store={page}>
      <ModalHost />
    </Provider>,
  )
  const dialog = () => screen.queryByText('Digite o CEP:')
  act(() => void page.dispatch(showModal('constructor')))
  expect(screen.toJSON()).toBeNull()

  act(() => void page.dispatch(showModal('modal-pickup-store-b')))
  await screen.findByText('Digite o CEP:')
  act(() => void page.dispatch(showModal('modal-unknown')))
  await waitForElementToBeRemoved(dialog)

  act(() => void page.dispatch(showModal('modal-pickup-store-b')))
  await screen.findByText('Digite o CEP:')
  act(() => void page.dispatch(hideModal()))
  await waitForElementToBeRemoved(dialog)
})
