/*
 * Draws a routine from published data and checks its texts, the limit of three products per step
 * and the links that presses open.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { passASecond } from '../../../../testing/passASecond'
import { startPhone } from '../../../../testing/phone'
import { SkinStep } from './SkinStep'

/**
 * The name is part of the link, so a link tells which product was pressed.
 */
const product = (name: string) => ({ productName: name, productUrl: `pilo://produto/${name}` })

test('a routine shows each step with its first three products, and leads to them and to the others', async () => {
  const { shell, draw } = startPhone()
  const cleaning = {
    titleItem: 'limpar',
    hint: 'Com água morna.',
    urlTarget: 'pilo://navigation/limpeza',
    children: ['a', 'b', 'c', 'd'].map(product),
  }
  // The second step has neither title nor products and must still get its number.
  draw(<SkinStep componentData={{ publicationTitle: 'sua pele', children: [cleaning, { children: [] }] }} />)
  // A string has to match a whole text, so 'limpar' finds the header alone and not 'etapa 1:
  // limpar'.
  for (const text of ['sua pele', 'limpar', 'etapa 1: limpar', 'Com água morna.', 'etapa 2: '])
    expect(screen.getByText(text)).toBeOnTheScreen()
  expect(screen.queryByText('d')).toBeNull()
  fireEvent.press(screen.getByText('c'))
  passASecond()
  fireEvent.press(screen.getByText('ver produtos para limpar'))
  await waitFor(() => expect(shell.links).toEqual(['pilo://produto/c', 'pilo://navigation/limpeza']))
})

test('a routine without steps shows nothing', () => {
  startPhone().draw(<SkinStep componentData={{ publicationTitle: 'sua pele', children: [] }} />)
  expect(screen.toJSON()).toBeNull()
})
