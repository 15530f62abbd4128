import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { drawSection } from '../../../testing/productSection'
import { fetchAddresses } from '../place/fetchAddresses'
import { navigate } from '../store/navigation'
import { showModal } from '../store/page/modal'
import { ModalHost } from '../page/ModalHost'
import { VariationScreen } from './VariationScreen'
import { variationOptions } from './variationOptions'

test('tells which values are unavailable, alone or with the rest of the choice', () => {
  const sku = (id: string, Cor: string, Tamanho: string) => ({
    id,
    variations: { Cor, Tamanho },
    images: [{ small: `${Cor}.jpg` }],
    diffs: [],
  })
  const options = (type: string) =>
    variationOptions(type, {
      skus: [sku('1', 'Azul', 'P'), sku('2', 'Preto', 'M'), sku('3', 'Azul', 'G')],
      variations: { Cor: ['Azul', 'Preto'], Tamanho: ['P', 'M', 'G'] },
      selectedVars: { Cor: 'Azul', Tamanho: 'P' },
      offers: ['1', '2'].map((id) => ({ id, _links: { sku: { id } } })),
    })
  expect(options('Tamanho').map(({ notice }) => notice)).toEqual([
    undefined,
    'Indisponível nas opções selecionadas',
    'Indisponível',
  ])
  expect(options('Cor')[0]).toMatchObject({ value: 'Azul', image: 'Azul.jpg' })
})

test('delivers to a saved address or to a typed postal code', async () => {
  const { page, requests } = await drawSection('plain', () => <ModalHost />, {
    customer: 'ana',
    cep: '01310100',
  })
  const cookies = () => page.getState().session.cookies
  const open = () => act(() => void page.dispatch(showModal('modal-address')))
  await act(() => page.dispatch(fetchAddresses()))
  open()
  const [chosen, other] = await screen.findAllByRole('radio')
  expect(chosen!.props['aria-checked'] ?? chosen!.props.accessibilityState?.checked).toBe(true)
  fireEvent.press(other!)
  await waitFor(() => expect(cookies()).toMatchObject({ persistentCep: '04538133' }))
  expect(cookies().SELECTED_FROM_ADDRESSES).toBe('true')
  expect(page.getState().modal.visible).toBe(false)

  open()
  const field = await screen.findByPlaceholderText('Ex: 00000-000')
  fireEvent.changeText(field, '20040-00')
  expect(cookies().persistentCep).toBe('04538133')
  fireEvent.changeText(field, '20040-002')
  await waitFor(() => expect(cookies()).toMatchObject({ persistentCep: '20040002' }))
  expect(cookies().SELECTED_FROM_ADDRESSES).toBe('false')
  await waitFor(async () => {
    const quotes = (await requests()).filter(({ path }) => path.endsWith('/delivery'))
    expect(quotes.at(-1)?.query.cep).toBe('20040002')
  })
})

test('a tap on a value returns to the product’s page', async () => {
  const { page, id } = await drawSection('coloursAndSizes', (productId) => (
    <VariationScreen params={{ productId, varType: 'Cor' }} />
  ))
  act(() => void page.dispatch(navigate('variacao', { productId: id, varType: 'Cor' })))
  fireEvent.press(screen.getByText('Branco'))
  expect(page.getState().nav.index).toBe(0)
  expect(page.getState().choices.get(id)?.selectedVars.Cor).toBe('Branco')
})
