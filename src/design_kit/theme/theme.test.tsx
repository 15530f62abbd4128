/*
 * Checks how brand and release reach a component through nested providers and through its own
 * `theme` prop. Most cases use a release with made-up primary colours or a probe that records the
 * theme, so a result shows which source it came from.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from '../primitives/Text'
import { currentRelease } from './release'
import { useTheme, type DesignTheme } from './theme'
import { ThemeProvider } from './ThemeProvider'

// #c00 can only come from joining the given brand `pilo` with the provider's release; the current
// release would give #ff6914.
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

// The inner provider is given no release, so it must read the outer one from context instead of
// falling back to the current one.
test('a provider within another keeps its release', () => {
  const release = { ...currentRelease, color: { ...currentRelease.color, primary: before } }
  render(
    <ThemeProvider theme={{ brand: 'ovra' }} release={release}>
      <ThemeProvider theme={{ brand: 'vrun' }}>
        <Text color="primary">a</Text>
      </ThemeProvider>
    </ThemeProvider>,
  )
  expect(screen.getByText('a')).toHaveStyle({ color: '#d00' })
})

// Without a provider the release context holds its default, the current release, and the given
// brand picks its colour from that.
test('outside any provider a given theme is enough', () => {
  render(
    <Text theme={{ brand: 'pilo' }} color="primary">
      Oferta
    </Text>,
  )
  expect(screen.getByText('Oferta')).toHaveStyle({ color: '#ff6914' })
})

// An unknown brand finds nothing in the colour tables, so both colours are undefined. The
// comparison counts undefined fields as absent, which is why `{}` matches.
test.each<[string, DesignTheme, object]>([
  ['adds the brand’s colours', { brand: 'pilo' }, { colors: { primary: '#ff6914', secondary: '#781ed2' } }],
  [
    'replaces the caller’s colours and keeps its other fields',
    { brand: 'teka', version: '2', colors: { primary: 'red' } },
    { version: '2', colors: { primary: '#0433ff', secondary: '#ffff00' } },
  ],
  [
    'passes an unknown brand on, without colours',
    { brand: 'outra' as 'pilo' },
    { brand: 'outra', colors: {} },
  ],
])('a provider %s', (_case, theme, expected) => {
  const seen = jest.fn()
  // Records the theme that it is handed and draws nothing.
  const Probe = () => (seen(useTheme()), null)
  render(
    <ThemeProvider theme={{ brand: 'vrun' }}>
      <ThemeProvider theme={theme}>
        <Probe />
      </ThemeProvider>
    </ThemeProvider>,
  )
  expect(seen).toHaveBeenCalledWith(expect.objectContaining(expected))
})

/**
 * Stands below the tests that use it, which works because their bodies run only after the module
 * has loaded.
 */
const before = { ovra: '#a00', teka: '#b00', pilo: '#c00', vrun: '#d00' }
