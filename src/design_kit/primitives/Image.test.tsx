/*
 * Takes one mounted picture through three addresses while a mocked getSize keeps the callbacks by
 * address, so that the test decides when each size arrives or fails.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Image as PlatformImage } from 'react-native'
import { Image } from './Image'

type Measured = (width: number, height: number) => void

test('has its place before the picture comes, then takes its own proportions, not those of a former one', () => {
  const answers: Record<string, Measured> = {}
  const failures: Record<string, () => void> = {}
  jest.spyOn(PlatformImage, 'getSize').mockImplementation(((
    src: string,
    done: Measured,
    fail: () => void,
  ) => {
    answers[src] = done
    failures[src] = fail
  }) as typeof PlatformImage.getSize)
  const picture = (src: string) => <Image theme={{ brand: 'pilo' }} src={src} usual={2} imageLabel="TV" />

  render(picture('a.png'))
  expect(screen.getByLabelText('TV')).toHaveStyle({ aspectRatio: 2 })
  // 600 / 400 gives 1.5, which replaces the usual 2.
  act(() => answers['a.png']?.(600, 400))
  expect(screen.getByLabelText('TV')).toHaveStyle({ aspectRatio: 1.5 })

  screen.rerender(picture('b.png'))
  act(() => answers['b.png']?.(300, 300))
  // The former address answers last. Its 1.5 may be remembered for a.png but must not reach the
  // picture, which keeps 300 / 300 = 1.
  act(() => answers['a.png']?.(600, 400))
  expect(screen.getByLabelText('TV')).toHaveStyle({ aspectRatio: 1 })

  // A failed measurement leaves no proportions, so the picture folds to height 0 instead of
  // keeping the usual place.
  screen.rerender(picture('c.png'))
  act(() => failures['c.png']?.())
  expect(screen.getByLabelText('TV')).toHaveStyle({ height: 0 })
})
