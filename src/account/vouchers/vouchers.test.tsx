/*
 * Runs the voucher screen against a simulated phone and back end, from the opening link to the
 * requests that were sent. The tests cover paging, copying, activation with its success and its
 * refusal, and the views for failure and for no vouchers. They find things by their visible texts
 * and labels, and breakBackEnd makes chosen requests fail or answer differently.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Alert, ToastAndroid } from 'react-native'
import { startPhone, type PhoneOptions } from '../../../testing/phone'

function openVouchers(options: PhoneOptions = { customer: 'ana' }) {
  const phone = startPhone(options)
  // Holds loading and activating requests alike, as both use the same path; the method tells them
  // apart.
  const asked = async () => (await phone.requests()).filter(({ path }) => path.endsWith('/voucher'))
  const offsets = async () => (await asked()).map(({ query }) => query.offset)
  return { ...phone, asked, offsets, show: () => phone.shell.openLink('pilo://vouchers') }
}
const scrollToEnd = () => fireEvent(screen.getByTestId('vouchers'), 'endReached')

test('the vouchers come page by page under the title of their list, and a code is copied', async () => {
  const toast = jest.spyOn(ToastAndroid, 'show').mockImplementation()
  const { shell, offsets, show } = openVouchers()
  show()
  expect(await screen.findByText('Disponíveis')).toBeTruthy()
  // The text made by trackVouchers: value, status and date of the first voucher, and further on an
  // expired one that is reported with a value of R$ 30.00.
  expect(shell.calls.find(({ operation }) => operation === 'trackADBState')?.args[1]).toMatchObject({
    '&&pageName': 'PILO:MinhaConta:Vales',
    vales: expect.stringMatching(/^R\$ 50\.00\|disponível\|[\d/]+\|.*\|R\$ 30\.00\|vencido\|/),
  })
  fireEvent.press(screen.getAllByLabelText('Copiar código')[0]!)
  expect(toast.mock.calls[0]?.[0]).toBe('Copiado: VALE-7KQ2')

  // The scroll is repeated until the third page has been asked for. The exact list also shows that
  // no page was requested twice on the way.
  await waitFor(async () => {
    scrollToEnd()
    expect(await offsets()).toEqual(['1', '6', '11'])
  })
  expect(await screen.findByText('VALE-8HNS')).toBeTruthy()
})

test('an activated voucher moves to the usable ones, and the paging restarts', async () => {
  const { asked, show } = openVouchers()
  show()
  const button = await screen.findByLabelText('Ativar de novo')
  fireEvent.press(button)
  // The second press follows at once and must be ignored, which the single PUT further down
  // confirms.
  fireEvent.press(button)
  expect(await screen.findByText('Seu vale está ativo de novo!')).toBeTruthy()
  fireEvent.press(screen.getByLabelText('Voltar'))
  // The title goes with the last voucher of its list, because rowsOf drops empty lists.
  await waitFor(() => expect(screen.queryByText('Vencidos')).not.toBeOnTheScreen())
  expect((await asked()).filter(({ method }) => method === 'PUT').map(({ query }) => query)).toEqual([
    { sacId: 'VALE-9TRE', action: 'ACTIVATE', customerId: '7001' },
  ])
  await waitFor(async () => {
    scrollToEnd()
    // A PUT carries no offset, so it reads "PUT undefined". After it, the list must start again at
    // 1 and go on to 6.
    const line = (await asked()).map(({ method, query }) => `${method} ${query.offset}`).join()
    expect(line).toContain('PUT undefined,GET 1,GET 6')
  })
})

test('a successful activation is confirmed, even if the list then fails to load', async () => {
  const { breakBackEnd, show } = openVouchers()
  show()
  const button = await screen.findByLabelText('Ativar de novo')
  // Set after the list has loaded and for GET alone, so the activation passes and the reload after
  // it fails, once.
  await breakBackEnd({ match: 'GET /accounts/pilo/merrowt-bff/voucher', status: 500, times: 1 })
  fireEvent.press(button)
  expect(await screen.findByText('Seu vale está ativo de novo!')).toBeTruthy()
  // The failure message is drawn behind the dialog, and its retry works while the dialog is open.
  fireEvent.press(await screen.findByLabelText('Tentar novamente'))
  fireEvent.press(screen.getByLabelText('Voltar'))
  expect(await screen.findByText('Disponíveis')).toBeTruthy()
})

test('a refused activation shows the reason, and the cards can be pressed again', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation()
  const { show } = openVouchers()
  show()
  // The second round proves that a refusal unlocks the buttons: a press on a locked one would
  // bring no second alert.
  for (const times of [1, 2]) {
    fireEvent.press((await screen.findAllByLabelText('Desbloquear'))[0]!)
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(times))
    await waitFor(() => expect(screen.getAllByLabelText('Desbloquear')[0]).not.toBeDisabled())
  }
  expect(alert.mock.calls[0]?.[0]).toBe('Não foi possível liberar o vale')
  alert.mockRestore()
})

test('a customer without vouchers is told so, and a list that fails can be retried', async () => {
  const { shell, breakBackEnd, show } = openVouchers({ customer: 'bruno' })
  // Broken before the screen opens, so the very first load fails.
  await breakBackEnd({ match: '/voucher', status: 500, times: 1 })
  show()
  fireEvent.press(await screen.findByLabelText('Tentar novamente'))
  // This wording differs from the screen's own fallback, so it must come from the back end's
  // notice.
  expect(await screen.findByText('Você ainda não tem vales')).toBeTruthy()
  expect(screen.queryByLabelText('Tentar novamente')).toBeNull()
  act(() => shell.back())
  expect(shell.calls.at(-1)?.operation).toBe('closeShellContainer')
})

// The two cases look alike but part in load: without vouchersList it throws, while a list with no
// values is stored and leads to the fallback text.
test.each([
  ['an answer without its lists is a failure', {}, 'Falha na Conexão'],
  [
    'lists without vouchers count as none',
    { vouchersList: [{ id: 'ACTIVE', values: null }] },
    'Nenhum vale por aqui',
  ],
])('%s', async (_name, lists, text) => {
  const { breakBackEnd, show } = openVouchers()
  const body = { success: true, result: { quantity: 0, ...lists } }
  await breakBackEnd({ match: 'GET /accounts/pilo/merrowt-bff/voucher', body })
  show()
  expect(await screen.findByText(text)).toBeTruthy()
})
