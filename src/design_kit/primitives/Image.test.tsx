import { act, render, screen } from '@testing-library/react-native'
import { Image as PlatformImage } from 'react-native'
import { Image } from './Image'

type Measured = (width: number, height: number) => void

test('takes its proportions from its own picture, not from a former one that answers late', () => {
  const answers: Record<string, Measured> = {}
  jest.spyOn(PlatformImage, 'getSize').mockImplementation(((src: string, done: Measured) => {
    answers[src] = done
  }) as typeof PlatformImage.getSize)
  const picture = (src: string) => <Image theme={{ brand: 'pilo' }} src={src} imageLabel="TV" />

  render(picture('a.png'))
  expect(screen.getByLabelText('TV')).toHaveStyle({ height: 0 })
  act(() => answers['a.png']?.(600, 400))
  expect(screen.getByLabelText('TV')).toHaveStyle({ aspectRatio: 1.5 })

  screen.rerender(picture('b.png'))
  act(() => answers['b.png']?.(300, 300))
  act(() => answers['a.png']?.(600, 400))
  expect(screen.getByLabelText('TV')).toHaveStyle({ aspectRatio: 1 })
})
