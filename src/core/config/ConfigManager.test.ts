import { ConfigManager } from './ConfigManager'
import { installConfig } from './currentConfig'
import type { ConfigDocument, Settings } from './versionedDocument'

const managerOf = (document: ConfigDocument) => new ConfigManager(document, '3.76.2')

test.each<[string, Settings, Settings, Settings]>([
  ['joins lists', { list: [1] }, { list: [2] }, { list: [1, 2] }],
  ['replaces a list by a record', { a: [1] }, { a: { b: 1 } }, { a: { b: 1 } }],
  ['merges records in depth', { a: { b: 1, c: 1 } }, { a: { c: 2 } }, { a: { b: 1, c: 2 } }],
  ['lets null replace', { a: { b: 1 } }, { a: null }, { a: null }],
])('a feature %s', (_case, sharedFeatures, feature, expected) => {
  const manager = managerOf({ sharedFeatures, features: { home: feature } })
  expect(manager.getFeatureConfig('home')).toEqual(expected)
})

test.each([
  ['the first range that holds the version', { '>=3.70.0': 'first', '>=3.76.0': 'second' }, 'first'],
  ['a hyphen range', { '3.0.0 - 3.75.9': 'old', '3.76.0 - 4.0.0': 'new' }, 'new'],
  ['no range that is not one', { nonsense: 'never', '3.76.x || 5': 'wildcard' }, 'wildcard'],
  ['nothing when no range holds it', { '>=4': 'later', '~3.75.0': 'earlier' }, 'document'],
])('an app version takes %s', (_case, ranges, expected) => {
  const changed = (value: string) => ({ features: { home: { value } } })
  const appVersion = Object.fromEntries(
    Object.entries(ranges).map(([range, value]) => [range, changed(value)]),
  )
  const document = { ...changed('document'), appVersion }
  const { config } = new ConfigManager(document, '3.76.2-110000806-droid')
  expect(config.features?.home).toEqual({ value: expected })
  expect(document.features.home).toEqual({ value: 'document' })
})

describe('a path', () => {
  const manager = managerOf({
    sharedFeatures: {
      apiKey: 'common',
      bffApiClient: { endpoint: 'top', timeout: 1 },
      bffService: { limit: 8, bffApiClient: { endpoint: 'service', retries: 2 } },
    },
    features: {
      home: {
        title: 'Início',
        sharedFeatures: { bffService: { bffApiClient: { endpoint: 'feature' } } },
      },
    },
  })

  test.each<[string, string, Settings]>([
    [
      'client takes the most specific settings and inherits the others',
      'home/bffService/bffApiClient',
      { endpoint: 'feature', retries: 2, limit: 8, title: 'Início', apiKey: 'common' },
    ],
    ['client of another screen', 'search/bffService/bffApiClient', { endpoint: 'service', retries: 2 }],
    ['client directly under a screen', 'search/bffApiClient', { endpoint: 'top', timeout: 1 }],
    [
      'client that is configured nowhere',
      'home/otherService/otherClient',
      { title: 'Início', apiKey: 'common' },
    ],
    [
      'feature that is configured nowhere',
      'x',
      { apiKey: 'common', sharedFeatures: expect.anything() as unknown },
    ],
    ['empty path', '', { apiKey: 'common' }],
    ['name of a built-in property', 'constructor/toString', { apiKey: 'common' }],
  ])('%s', (_case, path, expected) => {
    expect(manager.getConfigByPath(path)).toMatchObject(expected)
  })
})

test.each([
  [{ updateIntervalMin: 5 }, 5],
  [{ updateIntervalMin: 0 }, 30],
  [{}, 30],
])('a property of %j reads as %d', (home, expected) => {
  expect(managerOf({ features: { home } }).getProp('home', 'updateIntervalMin', 30)).toBe(expected)
})

test.each([undefined, null, {}])(
  'a shell that gives %j as configuration leaves empty settings',
  (document) => {
    const manager = installConfig(document, '3.76.2')
    expect(globalThis.configManager).toBe(manager)
    expect(manager.getConfigByPath('home/bffService')).toEqual({ sharedFeatures: {} })
  },
)
