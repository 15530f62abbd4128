/*
 * Checks `AppConfigClient` against a simulated phone: first the documents that are published over
 * HTTP, then the settings that the shell holds. The loaded document is a variable of the module,
 * so it outlives a single call and the order of the steps in the first test matters.
 */
import { waitFor } from '@testing-library/react-native'
import { startPhone, world } from '../../../testing/phone'
import { AppConfigClient } from './AppConfigClient'

const endpoint = `${world}/configs`
const remoteConfigs = { sharedFeatures: { appConfigApiClient: { endpoint } } }

test('published settings are read by path and name, and stay when they can no longer be loaded', async () => {
  const { breakBackEnd } = startPhone({ remoteConfigs })
  // The name is lower-cased in the address, so "Home" is asked for as "home"; without a name there
  // is no address.
  expect(AppConfigClient.setupConfigsEndpoint('Home', 'features')).toBe(`${endpoint}/features/home`)
  expect(AppConfigClient.setupConfigsEndpoint(undefined, 'features')).toBeUndefined()
  // This has to come before the first `initConfig`, which fills the shared document.
  expect(AppConfigClient.getFeature('feed')).toBeUndefined()

  const body = { configs: { features: { feed: { extras: { brand: 'teka' } } } } }
  await breakBackEnd({ match: '/configs/features/home', body })
  AppConfigClient.initConfig('Home', 'features')
  await waitFor(() => expect(AppConfigClient.getFeature('feed')).toEqual({ extras: { brand: 'teka' } }))
  const given = jest.fn()
  AppConfigClient.get('Home', 'features', given)
  AppConfigClient.initConfig('Other', 'features')
  AppConfigClient.get('Other', 'features', given)
  // The two loads may end in either order, so the calls are compared without regard to it. A load
  // that fails still calls back, with undefined.
  await waitFor(() => expect(given.mock.calls).toEqual(expect.arrayContaining([[body], [undefined]])))
  expect(AppConfigClient.getFeature('feed')).toBeDefined()
})

test("the shell's settings of a feature are had by name; a shell that can't tell rejects", async () => {
  const { shell } = startPhone()
  expect(await AppConfigClient.getNativeFeatureByName('shell-native-explore')).toMatchObject({
    extras: { brand: 'pilo' },
  })
  // Without the method in the shell, the client throws before it calls, and being async it
  // rejects.
  shell.lose('AppConfig.getConfigByName')
  await expect(AppConfigClient.getNativeFeatureByName('shell-native-explore')).rejects.toThrow(
    'native module',
  )
})
