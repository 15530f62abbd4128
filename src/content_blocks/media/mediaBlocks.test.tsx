import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useLayoutEffect } from 'react'
import { Share, StyleSheet, Text, type ViewProps } from 'react-native'
import { passASecond } from '../../../testing/passASecond'
import { startPhone } from '../../../testing/phone'
import {
  publishedType,
  setPublishedTypes,
  type FlexTessikModel,
  type PublishedItem,
} from '../../content_engine'
import { Banner, type BannerProps } from './banner/Banner'
import { Carousel } from './Carousel'
import { ImageCard } from './image_card/ImageCard'
import { ImageShare } from './ImageShare'
import { ZembaBannerTimer } from './ZembaBannerTimer'
import { ZembaImage } from './ZembaImage'
import { ZembaQarvAdsMediaDisplay } from './ZembaQarvAdsMediaDisplay'

type Phone = ReturnType<typeof startPhone>
const marks = ({ shell }: Phone) =>
  shell.calls.filter(({ operation }) => operation === 'setExternalParameters').map(({ args }) => args)
const publication = (component: PublishedItem = {}) => ({ name: 'Ofertas', component })
const model = (component: PublishedItem): FlexTessikModel => ({ content: {}, tessikInfo: {}, component })
const tv = { title: 'TV', image: 'http://pictures/tv', small: 'http://pictures/tv' }

describe('a banner', () => {
  const video = 'pilo://navigation/ofertasdatv?videoId=v1'
  test.each<[string, BannerProps, string[], boolean | undefined]>([
    [
      'its link, then names its campaign',
      { item: { ...tv, link: 'hotsite/tv', extraParams: { opn: 'a' } }, hotsite: publication() },
      ['pilo://navigation/hotsite/tv'],
      true,
    ],
    [
      'the video of a tag',
      {
        item: { ...tv, extraParams: { opn: 'a' } },
        flexTessikModel: model({ videoId: 'v1', children: [{ tag: 'som & tv', idProduto: '9' }] }),
      },
      [`${video}&tag=som%20%26%20tv&autoplay=true`],
      false,
    ],
    [
      'the video of a product',
      { item: tv, flexTessikModel: model({ videoId: 'v1', children: [{ idProduto: '9' }] }) },
      [`${video}&productIds=9&autoplay=true`],
      undefined,
    ],
  ])('opens %s', async (_case, props, links, flag) => {
    const phone = startPhone()
    phone.draw(<Banner configs={{ brand: 'pilo' }} {...props} />)
    fireEvent.press(screen.getByLabelText('TV'))
    await waitFor(() => expect(phone.shell.links).toEqual(links))
    expect(marks(phone)).toEqual(flag === undefined ? [] : [[{ opn: 'a' }, flag]])
  })

  test('without a target is a picture alone', () => {
    startPhone().draw(<Banner item={tv} hotsite={publication()} onPress={jest.fn()} />)
    expect(screen.getByLabelText('TV')).toBeOnTheScreen()
    expect(screen.queryByRole('button')).toBeNull()
  })

  const pin = { _id: 'p', type: 'floating-offer', pid: '1291000', left: 95, bottom: 0, link: 'tvs' }
  const drawPins = (item: BannerProps['item']) => {
    const phone = startPhone()
    phone.draw(<Banner item={item} hotsite={publication({ children: [pin, { type: 'outro' }] })} />)
    fireEvent(screen.getByLabelText('TV'), 'load')
    return phone
  }

  /** Whether a view takes touches: one that fades in takes none until it is there. */
  const takesTouches = (view: ReturnType<typeof screen.getByText> | null): boolean =>
    !view ||
    (StyleSheet.flatten((view.props as ViewProps).style)?.pointerEvents !== 'none' &&
      takesTouches(view.parent))

  test.each([
    [/^R\$/, 'pilo://produto/1291000'],
    ['ver outros modelos', 'pilo://navigation/tvs'],
  ])('without a link shows products as pins, where %s opens %s', async (text, link) => {
    const phone = drawPins(tv)
    const dot = await screen.findByLabelText(/^Smartphone/)
    await waitFor(() => expect(takesTouches(dot)).toBe(true))
    fireEvent.press(dot)
    fireEvent.press(screen.getByText(text))
    await waitFor(() => expect(phone.shell.links).toEqual([link]))
  })

  test('with a link asks for no pins', async () => {
    const phone = drawPins({ ...tv, linkUrl: 'tvs' })
    await act(phone.settled)
    expect(await phone.requests()).toEqual([])
  })

  test('draws nothing on its own', () => {
    startPhone().draw(<Banner item={tv} />)
    expect(screen.toJSON()).toBeNull()
  })
})

test('a banner with a countdown needs both, and takes the last of each', () => {
  const phone = startPhone()
  const countdown = publishedType({ look: ({ finalDate }) => <Text>{String(finalDate)}</Text> })
  setPublishedTypes({ 'circular-timer': () => countdown })
  const picture = (title: string) => ({ ...tv, type: 'zemba-image', title, linkUrl: title })
  const timer = (type: string, finalDate: string) => ({ type, finalDate })
  const press = jest.fn()
  const draw = (children: PublishedItem[]) =>
    phone.draw(
      <ZembaBannerTimer componentData={{ children }} publicationData={publication()} onPress={press} />,
    )
  draw([picture('a')])
  expect(screen.toJSON()).toBeNull()
  draw([picture('a'), timer('zemba-timer', 'hoje'), picture('b'), timer('circular-timer', 'amanhã')])
  expect(screen.getByText('amanhã')).toBeOnTheScreen()
  fireEvent.press(screen.getByLabelText('b'))
  expect(press).toHaveBeenCalledWith(picture('b'))
})

describe('a sponsored banner', () => {
  const draw = (screenName: string) => {
    const phone = startPhone()
    phone.draw(
      <ZembaQarvAdsMediaDisplay
        componentData={{ title: 'home-topo', ratio: '3' }}
        publicationData={publication()}
        screenName={screenName}
        configs={{ brand: 'pilo' }}
      />,
    )
    const beacons = async () =>
      (await phone.requests()).flatMap(({ path }) => /beacon\/(\w+)/.exec(path)?.[1] ?? [])
    return { ...phone, beacons }
  }

  test('reports that it was seen, and a double tap once', async () => {
    const { shell, beacons } = draw('hotsite')
    const banner = await screen.findByRole('button')
    fireEvent.press(banner)
    fireEvent.press(banner)
    await waitFor(() => expect(shell.links).toEqual(['pilo://navigation/categoria/celulares/fones']))
    await waitFor(async () => expect(await beacons()).toEqual(['impression', 'click']))
  })

  test('elsewhere is counted but not drawn', async () => {
    const { beacons } = draw('busca')
    await waitFor(async () => expect(await beacons()).toEqual(['impression']))
    expect(screen.toJSON()).toBeNull()
  })
})

test.each([
  ['a name and a price in two parts', {}, [/^Smartphone/, /^\d/, /^,\d\d$/]],
  ['an invitation without a product', { body: { data: [] } }, ['Toque aqui para ver essa oferta.']],
])('an image card shows %s, and opens its links as published', async (_case, fault, texts) => {
  const phone = startPhone()
  if ('body' in fault) await phone.breakBackEnd({ match: '1291000', ...fault })
  const card = { productId: '1291000', linkUrl: 'pilo://produto/1291000', footerTitle: 'mais', chave: 'x' }
  phone.draw(<ImageCard componentData={{ ...card, footerLinkUrl: 'pilo://navigation/celulares' }} />)
  for (const text of texts) expect(await screen.findByText(text)).toBeOnTheScreen()
  fireEvent.press(screen.getByText(texts[0]!))
  passASecond()
  fireEvent.press(screen.getByText('mais'))
  await waitFor(() =>
    expect(phone.shell.links).toEqual(['pilo://produto/1291000', 'pilo://navigation/celulares']),
  )
  expect(marks(phone)).toEqual([
    [{ chave: 'x' }, true],
    [{ chave: 'x' }, true],
  ])
})

test('a row of pictures takes a published component or ready items', () => {
  const phone = startPhone()
  const press = jest.fn()
  const children = [tv, { title: 'Sem foto' }]
  phone.draw(<Carousel componentData={{ children, showTitles: 'sim' }} onPress={press} />)
  fireEvent.press(screen.getByText('Sem foto'))
  expect(press).toHaveBeenCalledWith(children[1])
  // A picture whose title stands below it isn't read out a second time.
  expect(screen.getByText('TV')).toBeOnTheScreen()
  expect(screen.queryByLabelText('TV')).toBeNull()
  phone.draw(<Carousel items={children} />)
  expect(screen.getByLabelText('TV')).toBeOnTheScreen()
  expect(screen.queryByText('TV')).toBeNull()
  phone.draw(<Carousel items={null} />)
  expect(screen.toJSON()).toBeNull()
})

test('a picture to share sends its message with the link below, as far as it has them', async () => {
  const { draw } = startPhone()
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' })
  const meta = { small: { height: 300, width: 600 } }
  const texts = { shareMessage: 'Olha só!', shareLink: 'https://loja.example/a' }
  draw(<ImageShare componentData={{ ...tv, ...texts, meta }} width={200} />)
  const picture = screen.getByLabelText('TV')
  expect(StyleSheet.flatten((picture.props as ViewProps).style)).toMatchObject({ width: 200, height: 100 })
  fireEvent.press(picture)
  expect(share.mock.lastCall?.[0]).toMatchObject({
    title: 'Compartilhar',
    message: 'Olha só!\nhttps://loja.example/a',
  })
  // One sheet at a time.
  await act(async () => {})
  draw(<ImageShare componentData={{ ...tv, shareLink: texts.shareLink }} />)
  fireEvent.press(screen.getByLabelText('TV'))
  expect(share.mock.lastCall?.[0]).toMatchObject({ message: texts.shareLink })
  draw(<ImageShare componentData={{ ...texts }} />)
  expect(screen.toJSON()).toBeNull()
})

test('a lone picture follows what is published, and its link', async () => {
  const { shell, draw } = startPhone()
  const view = draw(<ZembaImage publicationData={publication()} />)
  expect(screen.toJSON()).toBeNull()
  view.rerender(<ZembaImage publicationData={publication({ ...tv, linkUrl: 'hotsite/tv' })} />)
  fireEvent.press(screen.getByLabelText('TV'))
  await waitFor(() => expect(shell.links).toEqual(['pilo://navigation/hotsite/tv']))
})

test('a row of pictures has its height from the first moment, whatever is drawn later', () => {
  const titles = Array.from({ length: 9 }, (_, index) => `Departamento ${index}`)
  const row = { showTitles: 'sim', children: titles.map((title) => ({ ...tv, title })) }
  const first: string[] = []
  function AtFirst() {
    useLayoutEffect(() => {
      first.push(...screen.getAllByText(/^Departamento/).map(({ props }) => String(props.children)))
    }, [])
    return null
  }
  const phone = startPhone()
  phone.draw(<Text>página</Text>)
  screen.rerender(
    <>
      <Carousel componentData={row} />
      <AtFirst />
    </>,
  )
  expect(first).toEqual(titles)
})
