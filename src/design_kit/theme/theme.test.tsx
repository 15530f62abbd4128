import { render, screen } from '@testing-library/react-native'
import { Text } from '../primitives/Text'
import { currentRelease } from './release'
import { ThemeProvider } from './ThemeProvider'

test('a theme given to a component replaces the provider’s brand and keeps its release', () => {
  const release = { ...currentRelease, color: { ...currentRelease.color, primary: before } }
  render(
    <ThemeProvider theme={{ brand: 'ovra' }} release={release}>
      <Text color="primary">a</Text>
      <Text color="primary" theme={{ brand: 'pilo' }}>
        b
      </Text>
    </ThemeProvider>,
  )
  expect(screen.getByText('a')).toHaveStyle({ color: '#a00' })
  expect(screen.getByText('b')).toHaveStyle({ color: '#c00' })
})

test('outside any provider a given theme is enough', () => {
  render(
    <Text theme={{ brand: 'pilo' }} color="primary">
      Oferta
    </Text>,
  )
  expect(screen.getByText('Oferta')).toHaveStyle({ color: '#ff6914' })
})

const before = { ovra: '#a00', teka: '#b00', pilo: '#c00', vrun: '#d00' }
