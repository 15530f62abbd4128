import { boldPieces, brandTextString, casedText } from './brandMarks'

test.each([
  [
    'ovra keeps only what is marked',
    'Chega Hoje na ~Avenida Paulista~',
    'ovra',
    false,
    'chega hoje na Avenida Paulista',
  ],
  ['pilo keeps texts', 'chega ~HOJE~ cedo', 'pilo', false, 'chega HOJE cedo'],
  ['pilo begins labels with a capital', 'ver pedido', 'pilo', true, 'Ver pedido'],
  ['spaces inside the marks disable them', 'Oi ~ ANA ~', 'ovra', false, 'oi  ana '],
] as const)('%s', (_case, text, brand, isLabel, expected) => {
  expect(casedText(text, brand, isLabel)).toBe(expected)
})

test('text between two "*" is bold', () => {
  expect(boldPieces('até *17/12* às 18h').map(({ isBold }) => isBold)).toEqual([false, true, false])
  expect(boldPieces('5 * 3').map(({ isBold }) => isBold)).toEqual([false, false])
  expect(brandTextString('pedido *02-77* enviado', 'teka')).toEqual(['Pedido ', '02-77', ' enviado'])
})
