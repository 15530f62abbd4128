import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Keyboard, ToastAndroid } from 'react-native'
import { sampleProducts, type SampleKind } from '../../../backends/catalogue/samples'
import { startPhone, type PhoneOptions } from '../../../testing/phone'
import { productStore } from '../page/pageStore'
import { resetFreight } from '../store/entities/freights'
import { setCookie } from '../store/session/cookies'

async function open(kind: SampleKind, feature = {}, options?: PhoneOptions) {
  const phone = startPhone(options)
  phone.shell.modules.ShellEventManager!.getStoreUserLocation = () => Promise.resolve(null)
  productStore().dispatch(resetFreight())
  productStore().dispatch(setCookie('persistentCep'))
  phone.open('ProductPage', { id: sampleProducts[kind], configs: { feature } })
  await screen.findByText(`(Cód. ${sampleProducts[kind]})`)
  const quotes = async () => (await phone.requests()).filter(({ query }) => query.cep && query.product)
  return { phone, quotes }
}
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('CEP'), text)

test('a typed postal code is quoted once it is whole, and told to the shell', async () => {
  const { phone, quotes } = await open('plain')
  type('0131010')
  expect(await quotes()).toHaveLength(0)
  type('01310-100')
  screen.getByText('calculando frete e prazo')
  await screen.findByText('Prazo')
  screen.getByText('Convencional')
  expect(await quotes()).toHaveLength(1)
  expect(phone.shell.storage['@cookie:persistentCep']).toBe('01310100')
  await waitFor(() =>
    expect(phone.shell.calls.find(({ operation }) => operation === 'setStoreUserLocation')?.args).toEqual([
      expect.objectContaining({ cep: expect.stringMatching(/^01310-?100$/) as string }),
    ]),
  )
})

test('who logs in and is a subscriber is quoted anew', async () => {
  const { phone, quotes } = await open('plain')
  type('01310-100')
  await screen.findByText('Prazo')
  act(() => phone.shell.login('ana'))
  await waitFor(async () =>
    expect((await quotes()).map(({ query }) => query.c_prime)).toEqual(['false', 'true']),
  )
})

test('a refused quote says why and leaves the field to try again', async () => {
  const { phone } = await open('plain')
  await phone.breakBackEnd({ match: 'cep=', status: 400, body: { errorCode: 'INVALID_CEP' }, times: 1 })
  type('99999-999')
  await screen.findByText('Preencha um CEP válido.')
  type('01310-100')
  await screen.findByText('Convencional')
  expect(screen.queryByText('Preencha um CEP válido.')).toBeNull()
})

test('beside the pin, an unfinished postal code is refused when the field is left', async () => {
  await open('plain', { geolocation: 'true' })
  type('0131')
  fireEvent(screen.getByLabelText('CEP'), 'blur')
  expect(await screen.findByText('Preencha um CEP válido.')).toBeOnTheScreen()
})

test('a whole postal code closes the keyboard, which leaves the field and asks for nothing more', async () => {
  const { phone, quotes } = await open('plain', { geolocation: 'true' })
  const field = screen.getByLabelText('CEP')
  const close = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => fireEvent(field, 'blur'))
  type('0131')
  expect(close).not.toHaveBeenCalled()
  type('01310-100')
  expect(close).toHaveBeenCalledTimes(1)
  close.mockRestore()
  await screen.findByText('Convencional')
  await act(phone.settled)
  expect((await quotes()).map(({ query }) => query.cep)).toEqual(['01310100'])
})

test('the pin shows that it looks for the customer’s postal code, and says when it can’t find it', async () => {
  const tell = jest.spyOn(ToastAndroid, 'show').mockImplementation()
  const { phone } = await open('plain', { geolocation: 'true' })
  await phone.breakBackEnd({ match: 'latitude', status: 404 })
  const answer = phone.holdBackEnd('latitude')
  const pin = screen.getByLabelText('Usar minha localização')
  fireEvent.press(pin)
  await waitFor(() => expect(pin).toBeBusy())
  answer()
  await waitFor(() => expect(tell.mock.calls[0]?.[0]).toBe('Não foi possível utilizar a localização atual'))
  expect(pin).not.toBeBusy()
})

test('a field that is left for the pin doesn’t take the place of what the pin finds', async () => {
  const { phone, quotes } = await open('plain', { geolocation: 'true' })
  const answer = phone.holdBackEnd('latitude')
  const pin = screen.getByLabelText('Usar minha localização')
  type('0131')
  fireEvent.press(pin)
  await waitFor(() => expect(pin).toBeBusy())
  fireEvent(screen.getByLabelText('CEP'), 'blur')
  answer()
  await screen.findByText('Convencional')
  expect(await quotes()).toHaveLength(1)
})

test.each([
  ['did not come', { status: 503 }],
  ['came without a word', { body: {} }],
])('a quote that %s is asked for again without typing', async (_how, fault) => {
  const { phone, quotes } = await open('plain')
  await phone.breakBackEnd({ match: 'cep=', ...fault, times: 1 })
  phone.shell.emit('userChangeLocation', { cep: '01310100' })
  fireEvent.press(await screen.findByText('Tentar novamente'))
  await screen.findByText('Convencional')
  expect(screen.queryByText('Tentar novamente')).toBeNull()
  expect(await quotes()).toHaveLength(2)
})

test('a product behind another is quoted for a new place once it comes back', async () => {
  const { phone, quotes } = await open('plain')
  phone.open('ProductPage', { id: sampleProducts.unreviewed })
  await screen.findByText(`(Cód. ${sampleProducts.unreviewed})`)
  phone.shell.emit('userChangeLocation', { cep: '50030230' })
  await screen.findByText('Prazo')
  expect(await quotes()).toHaveLength(1)
  act(() => phone.shell.emit('screenDidAppear', { module_name: 'ProductPage', screen_id: 'ProductPage-1' }))
  await waitFor(async () => expect(await quotes()).toHaveLength(2))
})

test('the shell’s location bar brings new quotes', async () => {
  const { phone } = await open('plain')
  phone.shell.emit('userChangeLocation', { cep: '50030230' })
  await screen.findByText('Prazo')
  expect(screen.getByLabelText('CEP')).toHaveProp('value', '50030-230')
})

test('a customer with addresses sees the delivery to the first one', async () => {
  await open('plain', { freightFromAddress: 'true' }, { customer: 'ana' })
  expect(await screen.findByText(/^Frete para: Avenida Paulista, 1578/)).toBeTruthy()
  screen.getByText('CEP: 01310-100')
  await screen.findByText('Prazo')
})

test('an address without a complement ends with its number where it is chosen', async () => {
  await open('plain', { freightFromAddress: 'true' }, { customer: 'bruno' })
  fireEvent.press(await screen.findByText(/^escolher outro endereço$/i))
  expect(await screen.findByText('Rua do Bom Jesus, 87')).toBeTruthy()
})

test('what is sent by no carrier has no delivery', async () => {
  await open('digital')
  expect(screen.queryByLabelText('CEP')).toBeNull()
})
