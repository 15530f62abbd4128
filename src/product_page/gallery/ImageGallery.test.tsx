import { act, fireEvent, screen } from '@testing-library/react-native'
import { Image } from 'react-native'
import { sampleProducts } from '../../../backends/catalogue/samples'
import { startPhone } from '../../../testing/phone'
import { drawSection } from '../../../testing/productSection'
import { ImageGallery } from './ImageGallery'
import { shownPictures } from './shownPictures'

const [own, blue, small] = ['own', 'blue', 'small'].map((large) => [{ large }])
const product = { images: own, variations: { Azul: blue!, P: small! } }

test.each([
  ['the product’s own pictures', {}, own],
  ['those of the colour', { Cor: 'Azul', Tamanho: 'P' }, blue],
  ['those of the size where the colour has none', { Cor: 'Verde', Tamanho: 'P' }, small],
])('shows %s', (_case, selectedVars, pictures) => {
  expect(shownPictures(product, selectedVars)).toBe(pictures)
})

test('a product may have no pictures', () => {
  expect(shownPictures({ images: null }, {})).toEqual([])
})

test('a tapped picture opens in full screen, and closes by its button and the back key', async () => {
  const { shell } = startPhone()
  shell.open('ProductPage', { id: sampleProducts.plain })
  for (const close of [() => fireEvent.press(screen.getByLabelText('Fechar')), shell.back]) {
    fireEvent.press(await screen.findByLabelText(/^Foto 2 - /))
    screen.getByText('2/4')
    act(close)
    expect(screen.queryByText('2/4')).not.toBeOnTheScreen()
  }
})

test('a picture that fails to load shows a placeholder', async () => {
  await drawSection('plain', (id) => <ImageGallery productId={id} />)
  const [first] = screen.UNSAFE_getAllByType(Image)
  fireEvent(first!, 'error')
  expect(screen.getByLabelText('Imagem do produto não encontrada')).toBeOnTheScreen()
})
