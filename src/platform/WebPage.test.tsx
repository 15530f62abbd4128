import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { WebView } from 'react-native-webview'
import { WebPage, type WebPageProps } from './WebPage'

type Asked = {
  onShouldStartLoadWithRequest: (request: { url: string; isTopFrame?: boolean }) => boolean
}
type Native = { newSource: { html?: string }; javaScriptEnabled: boolean }

function draw(props: WebPageProps) {
  render(<WebPage {...props} />)
  return screen.root.findByProps({ messagingEnabled: true })
}

const asked: Asked['onShouldStartLoadWithRequest'] = (request) =>
  (screen.UNSAFE_getByType(WebView).props as Asked).onShouldStartLoadWithRequest(request)

test.each([
  ['grows to its page', {}, 731],
  ['keeps the height that is set', { height: 160 }, 160],
])('%s', (_case, props, height) => {
  fireEvent(draw({ src: 'https://site.example', ...props }), 'message', { nativeEvent: { data: '731' } })
  expect(screen.root).toHaveStyle({ height })
})

test.each([
  ['of a page at an address run', { src: 'https://site.example' }, true],
  ['of that page stay still when wished', { src: 'https://site.example', scripts: false }, false],
  ['of written markup stay still', { content: '<b>Oi</b>' }, false],
  ['of written markup run when wished', { content: '<b>Oi</b>', scripts: true }, true],
])('the scripts %s', (_case, props, run) => {
  const { newSource, javaScriptEnabled } = draw(props).props as unknown as Native
  const isStill = /^<!doctype html>.*script-src 'none'.*<b>Oi/s.test(newSource.html ?? '')
  expect(javaScriptEnabled && !isStill).toBe(run)
})

test('a page is heard while it is on its own site', () => {
  const onMessage = jest.fn()
  const page = draw({ src: 'https://site.example/plano?id=1', onMessage })
  const post = (url: string, data: string) => fireEvent(page, 'message', { nativeEvent: { data, url } })
  post('https://site.example.mal.example/', 'PRONTO')
  post('https://site.example/fim', '320')
  expect(onMessage).not.toHaveBeenCalled()
  post('https://site.example/fim', 'PRONTO')
  expect(onMessage).toHaveBeenCalledWith('PRONTO')
})

test('a heard page stays on its site, and shows frames of others', () => {
  draw({ src: 'https://site.example/plano', onMessage: () => undefined })
  expect(asked({ url: 'https://banco.example/pagar', isTopFrame: true })).toBe(false)
  expect(asked({ url: 'https://banco.example/pagar', isTopFrame: false })).toBe(true)
})

test('a page that may lead elsewhere is heard on its own site alone', () => {
  const onMessage = jest.fn()
  const mayOpen = jest.fn((address: string) => !address.endsWith('/sair'))
  const page = draw({
    src: 'https://site.example/loja/1',
    site: 'https://site.example/loja',
    mayOpen,
    onMessage,
  })
  // An iPhone tells whether it is about the whole page; Android doesn't.
  const leads = (url: string, isTopFrame?: boolean) => asked({ url, isTopFrame })
  expect(leads('https://banco.example/pagar')).toBe(true)
  expect(leads('https://site.example/loja/sair')).toBe(false)
  expect(leads('https://site.example/loja/sair', false)).toBe(true)
  for (const url of [
    'https://banco.example/pagar',
    'https://site.example/blog',
    'https://site.example/loja/2',
  ])
    fireEvent(page, 'message', { nativeEvent: { data: url, url } })
  expect(onMessage.mock.calls).toEqual([['https://site.example/loja/2']])
})

test('links of a page leave the app where it says so, but not what it shows in a frame', () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  draw({ content: '<iframe src="https://video.example/1"></iframe>', outside: 'http' })
  expect(asked({ url: 'https://video.example/1', isTopFrame: false })).toBe(true)
  expect(asked({ url: 'https://loja.example', isTopFrame: true })).toBe(false)
  return waitFor(() => expect(opened.mock.calls).toEqual([['https://loja.example']]))
})
