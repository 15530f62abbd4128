import { getRouteId } from './screens'

test('finds the composition of the current screen', () => {
  const routes = { '/produto/1': 'a', '/home': 'b', '/produto/9': 'c' }
  const screen = (routeName: string, params: object) => ({ navigation: { state: { routeName, params } } })
  expect(getRouteId(screen('produto', { id: '1' }), routes)).toBe('a')
  expect(getRouteId(screen('avaliacoes', { path: '/home' }), routes)).toBe('b')
  expect(getRouteId({ location: { pathname: '/produto/9' } }, routes)).toBe('c')
  const bare = { state: { routeName: 'produto' } }
  expect(getRouteId({ navigation: bare, location: { pathname: '/home' } }, routes)).toBe('b')
  expect(getRouteId({}, routes)).toBeUndefined()
})
