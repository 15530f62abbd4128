/*
 * Checks how far the older release reaches: it applies to what stands below its provider, nested
 * kit providers included, and leaves the text beside it in the current look.
 */
import { render, screen } from '@testing-library/react-native'
import { ThemeProvider as KitThemeProvider, useTheme } from '../design_kit'
import { Text, ThemeProvider } from './index'

test('the older look holds below its provider alone', () => {
  render(
    <KitThemeProvider theme={{ brand: 'teka' }}>
      <Text color="primary">now</Text>
      <ThemeProvider theme={{ brand: 'teka' }}>
        <Text color="primary">before</Text>
        <KitThemeProvider theme={{ brand: 'vrun' }}>
          <Text size="xl">within</Text>
        </KitThemeProvider>
      </ThemeProvider>
    </KitThemeProvider>,
  )
  expect(screen.getByText('now')).toHaveStyle({ color: '#0433ff' })
  expect(screen.getByText('before')).toHaveStyle({ color: '#00adef' })
  // The current scale gives vrun 22px at "xl". 24 shows that the inner kit provider, which is
  // given a brand and no release, keeps the release around it.
  expect(screen.getByText('within')).toHaveStyle({ fontSize: 24 })
})

test('of a caller’s theme, only the brand goes on', () => {
  const seen = jest.fn()
  // Draws nothing; it hands the theme it reads to the mock on each render.
  const Probe = () => (seen(useTheme()), null)
  const theme = { brand: 'ovra', version: '2' } as const
  render(
    <ThemeProvider theme={theme}>
      <Probe />
    </ThemeProvider>,
  )
  expect(seen).toHaveBeenCalledWith(expect.not.objectContaining({ version: '2' }))
  expect(seen).toHaveBeenCalledWith(
    expect.objectContaining({ brand: 'ovra', colors: { primary: '#e60014', secondary: '#ffeb3b' } }),
  )
})
