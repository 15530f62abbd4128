/*
 * Draws headings for a given brand and checks the written text together with its style, so that
 * case, colour, weight and size are tested as `Title` combines them.
 */
import { screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { Title, type TitleProps } from './Title'

// The `vrun` row with size "lg" expects #666, the dark grey of `ovra` whose greys it takes, and
// not its own #505050. Its "primary" row still expects its own #4d1d78.
test.each<['ovra' | 'teka' | 'pilo' | 'vrun', TitleProps, string, object]>([
  ['ovra', {}, 'ofertas da semana', { color: '#666', fontWeight: 'bold', fontSize: 18 }],
  ['teka', {}, 'OFERTAS DA SEMANA', { color: '#333' }],
  ['teka', { variant: 'card' }, 'Ofertas da Semana', { fontSize: 14, fontWeight: 'normal' }],
  ['pilo', { variant: 'primary', size: 'lg' }, 'Ofertas da Semana', { color: '#ff6914', fontSize: 24 }],
  ['vrun', { size: 'lg' }, 'Ofertas da Semana', { color: '#666', fontSize: 24 }],
  ['vrun', { variant: 'primary' }, 'Ofertas da Semana', { color: '#4d1d78' }],
  ['vrun', { theme: { brand: 'vrun', textColor: 'white' } }, 'Ofertas da Semana', { color: '#fff' }],
])('%s %p', (brand, props, written, style) => {
  startPhone({ brand }).draw(<Title {...props}>Ofertas da Semana</Title>)
  expect(screen.getByText(written)).toHaveStyle(style)
})

// `teka` puts plain headings in capitals, but children that mix text and an element arrive as an
// array and are left alone.
test('a heading that mixes text and elements keeps its case', () => {
  startPhone({ brand: 'teka' }).draw(
    <Title>
      Pegue na loja <Text>hoje!</Text>
    </Title>,
  )
  expect(screen.getByText('Pegue na loja hoje!')).toBeTruthy()
})
