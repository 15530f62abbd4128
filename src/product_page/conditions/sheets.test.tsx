/*
 * Opens dialogs by id through the page's store and checks what `ModalHost` draws for them: texts
 * that vary by type or brand, published content, links and closing.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { drawSection } from '../../../testing/productSection'
import { showModal } from '../store/page/modal'
import { ModalHost } from '../page/ModalHost'

const open = async (id: string, params?: object, setting?: Parameters<typeof drawSection>[2]) => {
  const phone = await drawSection('plain', () => <ModalHost />, setting)
  // `void` keeps the callback from returning the dispatch's result; if that were a promise, `act`
  // would turn asynchronous and need awaiting.
  act(() => void phone.page.dispatch(showModal(id, params as Record<string, unknown>)))
  return phone
}

test.each([
  ['all', 'confira o valor do produto'],
  ['exclusive', 'que você taaanto quer!'],
  ['pickupStoreScheduled', 'eeei, já conhece as entrega das nossas lojas físicas?'],
])('explains the stores’ service "%s"', async (type, text) => {
  await open('modal-kelm-info', { type })
  // Needs no `expect`, as `getByText` throws when the text is missing.
  screen.getByText(text)
  expect(screen.queryAllByRole('tab')).toHaveLength(type === 'pickupStoreScheduled' ? 0 : 2)
})

test('shows published content, links to the rules, and closes with its button', async () => {
  const { page, shell } = await open('modal-internacional-purchase')
  screen.getByText('Como funciona a compra internacional')
  fireEvent.press(screen.getByText(/^\*Confira todas as regras/))
  // Waits, because the link may be opened only after the press has returned.
  await waitFor(() => expect(shell.links).toEqual(['https://www.ovrana.com.br/hotsite/omundo-comofunciona']))
  fireEvent.press(screen.getByText('OK, ENTENDI'))
  expect(page.getState().modal.visible).toBe(false)
})

test('the sheet about used products follows the brand’s title and letter case', async () => {
  await open('modal-used', undefined, { brand: 'ovra' })
  expect(screen.getByText('produto usado')).toBeTruthy()
  // Text is matched with its case, so this fails if the heading stays "Garantia" as in the sheet's
  // data.
  expect(screen.getByText('garantia')).toBeTruthy()
})
