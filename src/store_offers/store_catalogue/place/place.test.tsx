import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { passASecond } from '../../../../testing/passASecond'
import { openCatalogue, visitorAtPaulista } from '../../../../testing/storeCatalogue'

async function typeCep(text: string) {
  fireEvent.press(await screen.findByText('Digite o CEP'))
  fireEvent.changeText(screen.getByLabelText(/CEP/), text)
}

test('a pasted postal code finds its address, whose stores show once it is chosen', async () => {
  const { open, shell, kept, told } = openCatalogue()
  open()
  await typeCep('01310-100')
  fireEvent.press(await screen.findByText(/^Avenida Paulista, Bela Vista/))
  expect(await screen.findByText('Loja Augusta')).toBeTruthy()

  const place = {
    type: 'SEARCH_CEP',
    cep: '01310100',
    text: expect.stringMatching(/^Avenida Paulista/) as string,
  }
  expect(kept('SELECTED_SOURCE_LOCATION_NOT_LOGGED')).toMatchObject(place)
  expect(shell.location).toMatchObject({ ...place, customerId: 'NOT_LOGGED' })
  expect(told('OVRA:KelmStore:CepSearch')).toEqual([{ cep: '01310100', found: true }])
})

test('only the digits in the field count, however late their answer comes', async () => {
  const { open, holdBackEnd } = openCatalogue()
  const late = holdBackEnd('/cep/01310100')
  open()
  await typeCep('01310100')
  fireEvent.changeText(screen.getByLabelText(/CEP/), '99999999')
  const nothing = 'Nenhum endereço encontrado com o CEP informado.'
  expect(await screen.findByText(nothing)).toBeTruthy()
  await act(async () => late())
  expect(screen.queryByText(/^Avenida Paulista/)).toBeNull()

  fireEvent.changeText(screen.getByLabelText(/CEP/), '9999999')
  expect(screen.queryByText(nothing)).toBeNull()
})

test('a postal code that is known without its place counts as unknown', async () => {
  const { open, breakBackEnd } = openCatalogue()
  await breakBackEnd({ match: '/cep/', body: {} })
  open()
  await typeCep('01310100')
  expect(await screen.findByText('Nenhum endereço encontrado com o CEP informado.')).toBeTruthy()
})

test('a postal code whose search fails can be sought again', async () => {
  const { open, breakBackEnd } = openCatalogue()
  await breakBackEnd({ match: '/cep/', status: 503, times: 1 })
  open()
  await typeCep('01310100')
  fireEvent.press(await screen.findByText('tentar novamente'))
  expect(await screen.findByText(/^Avenida Paulista, Bela Vista/)).toBeTruthy()
})

test('of two addresses pressed at once the last one counts, and leads back one screen', async () => {
  const { open, shell, storesAsked } = openCatalogue({
    customer: 'ana',
    kept: { SELECTED_SOURCE_LOCATION_1001: visitorAtPaulista.SELECTED_SOURCE_LOCATION_NOT_LOGGED },
  })
  open()
  fireEvent.press(await screen.findByText(/^Avenida Paulista, 1578/))
  fireEvent.press(screen.getByText(/^Avenida Faria Lima/))
  expect(await screen.findByText('lojas perto de você')).toBeTruthy()
  expect(shell.location).toMatchObject({ type: 'CUSTOMER_ADDRESS', cep: '04538-133' })
  expect(await storesAsked()).toHaveLength(1)
})

test('a visitor logs in for the addresses, and adds one', async () => {
  const { open, told } = openCatalogue()
  open()
  fireEvent.press(await screen.findByText('login ovrana'))
  fireEvent.press(await screen.findByText('adicionar'))
  expect(await screen.findByText(/^Rua Monte Alegre, 984, Perdizes/)).toBeTruthy()
  expect(told('OVRA:KelmStore:AddAddressPress')).toEqual([{ addressId: 'novo-1' }])
})

test('an address form that was left without a word opens again, and may still be heard of later', async () => {
  const { open, shell, told, settled } = openCatalogue({ customer: 'ana' })
  const { Navigation } = shell.modules
  const create = Navigation!.requestAddressCreation as () => Promise<unknown>
  const forms: (() => void)[] = []
  Navigation!.requestAddressCreation = () => new Promise((resolve) => forms.push(() => resolve(create())))
  open()
  const add = await screen.findByText('adicionar')
  fireEvent.press(add)
  fireEvent.press(add)
  expect(forms).toHaveLength(1)
  passASecond()
  fireEvent.press(add)
  expect(forms).toHaveLength(2)

  for (const [count, answer] of [...forms].reverse().entries()) {
    answer()
    await act(settled)
    expect(told('OVRA:KelmStore:AddAddressPress')).toHaveLength(count + 1)
    expect(await screen.findAllByText(/^Rua Monte Alegre/)).toHaveLength(count + 1)
  }
})

test('addresses that can’t be had leave the postal code to choose by', async () => {
  const { open, breakBackEnd, requests } = openCatalogue({ customer: 'ana' })
  await breakBackEnd({ match: '/address', status: 500 })
  open()
  await waitFor(async () =>
    expect((await requests()).some(({ path }) => path.endsWith('/address'))).toBe(true),
  )
  expect(await screen.findByText('Digite o CEP')).toBeTruthy()
  expect(screen.queryByText('use seus endereços cadastrados')).toBeNull()
})
