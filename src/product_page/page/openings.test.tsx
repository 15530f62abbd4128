import { fireEvent, screen } from '@testing-library/react-native'
import { sampleProducts } from '../../../backends/catalogue/samples'
import { startPhone } from '../../../testing/phone'

const { assorted, plain, colours, coloursAndSizes, storesOnly, tyre, severalSellers, soldOut, wine } =
  sampleProducts
const open = (id: string, queryParams: object | null) => {
  const phone = startPhone()
  phone.open('ProductPage', { id, deepLink: { queryParams }, configs: { feature: { QEA: 'true' } } })
  return phone
}

test.each([
  ['perguntas', severalSellers, /^por .+ em/],
  ['parcelamento', plain, /em 1x de R\$/],
  ['parceiros', plain, /^veja todas as lojas com esse produto$/i],
  // The customer doesn't choose this one's colour: the store does.
  ['pegueNaLoja', assorted, 'Digite o CEP:'],
  ['pegueNaOficina', tyre, 'Digite o seu CEP para encontrar as oficinas perto de você.'],
  ['descricao', wine, 'Beba com moderação. Se beber não dirija.'],
  // With nothing to buy, the screen tells why.
  ['pegueNaOficina', plain, 'Só pneus podem ser entregues em uma oficina.'],
  ['parceiros', storesOnly, 'Este produto é vendido somente nas nossas lojas.'],
  ['parcelamento', soldOut, 'Ops! Já vendemos o estoque'],
])('a link that opens "%s" shows the product there', async (routeName, id, text) => {
  open(id, { routeName })
  expect((await screen.findAllByText(text)).length).toBeGreaterThan(0)
})

test.each([
  ['pegueNaLoja', storesOnly],
  ['pegueNaOficina', coloursAndSizes],
  ['parcelamento', colours],
  ['variacao', colours],
])(
  '"%s" without a chosen variation shows no price and sells nothing, but links to the product’s page',
  async (routeName, id) => {
    const { shell } = open(id, { routeName, sellerId: '41820937000152' })
    fireEvent.press(await screen.findByText('ESCOLHER OPÇÕES'))
    expect(await screen.findByText(`(Cód. ${id})`)).toBeTruthy()
    expect(shell.cart).toEqual([])
  },
)

test.each(['constructor', '__proto__'])('a product with the id "%s" is not found', async (id) => {
  open(id, null)
  expect(await screen.findByText('Produto não encontrado')).toBeTruthy()
})
