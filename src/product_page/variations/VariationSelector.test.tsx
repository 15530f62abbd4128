import { fireEvent, screen, within } from '@testing-library/react-native'
import { Image } from 'react-native'
import { sampleProducts, type SampleKind } from '../../../backends/catalogue/samples'
import { startPhone } from '../../../testing/phone'
import { emitter } from '../analytics/emitter'

async function open(kind: SampleKind, props?: object) {
  startPhone().open('ProductPage', { id: sampleProducts[kind], ...props })
  await screen.findByText(`(Cód. ${sampleProducts[kind]})`)
}
const option = (name: string) => screen.getByRole('radio', { name })
const pictures = () =>
  screen
    .getAllByLabelText(/^Foto \d/)
    .map((picture) => within(picture).UNSAFE_getByType(Image).props.source as unknown)

test('a chosen colour shows its pictures, and a complete choice reports the offer once', async () => {
  await open('coloursAndSizes')
  expect(screen.getAllByText('Selecione uma opção')).toHaveLength(2)
  const before = pictures()
  fireEvent.press(option('Cor Preto'))
  expect(option('Cor Preto')).toBeChecked()
  expect(pictures()).not.toEqual(before)

  const told = jest.fn()
  emitter.on('sku:select', told)
  fireEvent.press(option('Tamanho 38'))
  expect(told).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('Selecione uma opção')).toBeNull()
})

test('a value that nobody sells is marked, or hidden while the switch is on', async () => {
  await open('colourSoldOut')
  const [soldOut] = screen.getAllByRole('radio', { name: /indisponível$/ })
  fireEvent.press(soldOut!)
  expect(await screen.findByText(/^Cor .+ indisponível$/)).toBeTruthy()

  await open('colourSoldOut', { configs: { feature: { variationsUnavailable: 'true' } } })
  expect(screen.queryByRole('radio', { name: /indisponível$/ })).toBeNull()
})

test('an assorted product has nothing to choose, and can be bought', async () => {
  await open('assorted')
  expect(screen.getByText(/^Este é um produto sortido/)).toBeTruthy()
  expect(screen.queryByRole('radio')).toBeNull()
  expect(screen.getByRole('button', { name: /comprar/i })).toBeEnabled()
})
