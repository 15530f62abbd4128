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
  // Whoever buys this one leaves the colour to the store.
  ['pegueNaLoja', assorted, 'Digite o CEP:'],
  ['pegueNaOficina', tyre, 'Digite o seu CEP para encontrar as oficinas perto de você.'],
  ['descricao', wine, 'Beba com moderação. Se beber não dirija.'],
  // Where there is nothing to buy, it says why.
  ['pegueNaOficina', plain, 'Só pneus podem ser entregues em uma oficina.'],
  ['parceiros', storesOnly, 'Este produto é vendido somente nas nossas lojas.'],
  ['parcelamento', soldOut, 'Ops! Já vendemos o estoque'],
])('a link that opens on "%s" finds the product there', async (routeName, id, text) => {
  open(id, { routeName })
  expect((await screen.findAllByText(text)).length).toBeGreaterThan(0)
})

test.each([
  ['pegueNaLoja', storesOnly],
  ['pegueNaOficina', coloursAndSizes],
  ['parcelamento', colours],
  ['variacao', colours],
])(
  '"%s" buys and prices nothing that nobody chose: it leads to the product’s page',
  async (routeName, id) => {
    const { shell } = open(id, { routeName, sellerId: '41820937000152' })
    fireEvent.press(await screen.findByText('ESCOLHER OPÇÕES'))
    expect(await screen.findByText(`(Cód. ${id})`)).toBeTruthy()
    expect(shell.cart).toEqual([])
  },
)

test.each(['constructor', '__proto__'])('a product called "%s" is just not there', async (id) => {
  open(id, null)
  expect(await screen.findByText('Produto não encontrado')).toBeTruthy()
})
