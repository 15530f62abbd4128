import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Alert, Image } from 'react-native'
import { WebView } from 'react-native-webview'
import { startPhone } from '../../../testing/phone'
import { VideoShowcase } from './showcase/VideoShowcase'
import { YoutubeVideoPlayer } from './YoutubeVideoPlayer'

const player = () => screen.UNSAFE_getByType(WebView)

describe('a video showcase', () => {
  const products = ['1291000', '1291100', '1291200', '1291300'].map((productId) => ({
    type: 'zemba-product',
    productId,
  }))
  const picture = { type: 'zemba-image', small: 'http://picture', link: 'hotsite/tv' }
  const pictures = () =>
    screen
      .UNSAFE_getAllByType(Image)
      .map(({ props }) => (props.source as { uri: string }).uri.replace(/.*pictures./, ''))

  test('shows three products at their places among the pictures, then the way to all', async () => {
    const { shell, draw } = startPhone()
    const [first, ...others] = products
    draw(
      <VideoShowcase
        componentData={{
          videoUrl: 'https://www.youtube.com/watch?v=a',
          children: [first!, picture, ...others],
          showMoreUrl: 'hotsite/tudo',
        }}
      />,
    )
    expect(player().props.source).toMatchObject({ uri: expect.stringContaining('/embed/a?') })
    expect(await screen.findByText('Ver todos')).toBeOnTheScreen()
    expect(pictures()).toEqual([
      expect.stringMatching(/^phone/),
      'http://picture',
      expect.anything(),
      expect.anything(),
    ])
    fireEvent.press(screen.getByText('Ver todos'))
    await waitFor(() => expect(shell.links).toEqual(['pilo://navigation/hotsite/tudo']))
  })

  test('leads to a product without a picture, too', async () => {
    const { shell, draw, breakBackEnd } = startPhone()
    await breakBackEnd({ match: '/product_cells', body: [{ prodId: '7', name: 'Caneca', stock: 'true' }] })
    draw(<VideoShowcase componentData={{ children: [{ type: 'zemba-product', productId: 7 }] }} />)
    fireEvent.press(await screen.findByLabelText('Caneca'))
    expect(screen.queryByText('Ver todos')).toBeNull()
    await waitFor(() => expect(shell.links).toEqual(['pilo://produto/7']))
  })

  test('keeps its pictures where the products can’t be had, and has no video without a link to one', async () => {
    const { draw, breakBackEnd } = startPhone()
    await breakBackEnd({ match: '/product_cells', status: 500 })
    draw(<VideoShowcase componentData={{ children: [...products, picture], showMoreUrl: 'hotsite/tudo' }} />)
    await waitFor(() => expect(pictures()).toEqual(['http://picture']))
    expect(screen.queryByText('Ver todos')).toBeNull()
    expect(screen.UNSAFE_queryByType(WebView)).toBeNull()
  })
})

test('an iPhone shows a showcase in the service’s player, which says that it failed', async () => {
  jest.replaceProperty(jest.requireActual<{ osName: string }>('../../platform/os'), 'osName', 'ios')
  const alert = jest.spyOn(Alert, 'alert').mockImplementation()
  startPhone().draw(<VideoShowcase componentData={{ videoUrl: 'https://youtu.be/a?t=1' }} />)
  const { html } = player().props.source as { html: string }
  expect(html).toContain('"videoId":"a","playerVars":{"autoplay":0,')
  fireEvent(player(), 'message', { nativeEvent: { data: 'error' } })
  await waitFor(() =>
    expect(alert.mock.lastCall?.[0]).toBe('Erro ao executar o video, tente novamente mais tarde.'),
  )
  expect(player()).toBeTruthy()
  jest.restoreAllMocks()
})

test('a still picture turns into the player, which tells analytics, and comes back when it fails', () => {
  const { shell, draw } = startPhone()
  draw(<YoutubeVideoPlayer videoURL="https://youtu.be/a</script>?t=1" configs={{ brand: 'pilo' }} />)
  fireEvent.press(screen.getByLabelText('Ver vídeo'))
  const { html } = player().props.source as { html: string }
  expect(html).toContain('"videoId":"a\\u003c/script>"')
  fireEvent(player(), 'message', { nativeEvent: { data: 'playing' } })
  expect(shell.calls.at(-1)).toMatchObject({
    operation: 'trackADBAction',
    args: ['PILO:Video:Playing', { videoId: 'a</script>' }],
  })
  fireEvent(player(), 'message', { nativeEvent: { data: 'error' } })
  expect(screen.getByLabelText('Ver vídeo')).toBeOnTheScreen()
})

describe('before it plays, a video that is a place in a playlist', () => {
  const playlist = 'https://www.youtube.com/playlist?list=serie'
  const items = ['um', 'dois'].map((name) => ({
    snippet: { thumbnails: { high: { url: `http://pictures/${name}` } } },
  }))
  const still = () => (screen.UNSAFE_getAllByType(Image)[0]?.props.source as { uri: string } | undefined)?.uri

  test.each([
    ['the picture of its place', `${playlist}&index=2`, { body: { items } }, 'http://pictures/dois'],
    ['the first picture without a place', playlist, { body: { items } }, 'http://pictures/um'],
    ['none past the playlist’s end', `${playlist}&index=3`, { body: { items } }, undefined],
    ['none where the playlist can’t be had', playlist, { status: 403 }, undefined],
  ])('shows %s', async (_case, videoURL, answer, picture) => {
    const { draw, breakBackEnd, settled } = startPhone()
    await breakBackEnd({ match: 'playlistItems', ...answer })
    draw(<YoutubeVideoPlayer videoURL={videoURL} />)
    await act(settled)
    expect(still()).toBe(picture)
    expect(screen.getByLabelText('Ver vídeo')).toBeOnTheScreen()
  })

  test('asks for no playlist where the link names the video', async () => {
    const { draw, requests, settled } = startPhone()
    draw(<YoutubeVideoPlayer videoURL="https://www.youtube.com/watch?v=a&list=serie&index=2" />)
    await act(settled)
    expect(still()).toMatch(/\/vi\/a\/sddefault\.jpg$/)
    expect(await requests()).toEqual([])
  })
})
