import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { startPhone } from '../../testing/phone'
import {
  FlexTessik,
  homeTarget,
  isTrue,
  pageRows,
  plainType,
  PublicationLabel,
  publishedType,
  setPublishedTypes,
  type BlockProps,
} from '.'
import { BrandManager } from '../core/brand'

/** A block that shows its component's title, and can be pressed. */
function Titled({ componentData = {}, onPress }: BlockProps) {
  return <Text onPress={() => onPress?.(componentData)}>{componentData.title}</Text>
}
function Broken(): never {
  throw new Error('sem dados')
}
/** A phone whose pages know these blocks alone. */
function phoneWithBlocks() {
  const phone = startPhone()
  setPublishedTypes({
    'zemba-text': () => plainType(Titled),
    'zemba-image': () => plainType(Broken),
    'zemba-list': () => publishedType({ look: ({ children }) => <Text>{children!.length}</Text> }),
  })
  return phone
}
const published = (title: string, type = 'ZEMBA-TEXT', more = {}) => ({
  name: title,
  position: 'contenttop1',
  component: { _id: title, type, title, ...more },
})

test('draws what it knows, and neither an unknown nor a broken block takes the page down', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  phoneWithBlocks().draw(
    <FlexTessik
      data={[
        published('primeiro'),
        null,
        published('quebrado', 'zemba-image'),
        published('sem filhos', 'zemba-list'),
        published('estranho', 'constructor'),
        { name: 'sem componente' },
        { type: 'nada', content: {} },
        published('último'),
      ]}
    />,
  )
  expect(screen.queryAllByText(/./).map(({ props }) => props.children as string)).toEqual([
    'primeiro',
    'último',
  ])
  expect(warn).toHaveBeenCalledWith('zemba-image error - ', 'sem dados')
  expect(warn).toHaveBeenCalledWith('zemba-list error - ', expect.stringContaining('length'))
  jest.restoreAllMocks()
})

test('a component that is published twice makes two rows', () => {
  phoneWithBlocks()
  const keys = pageRows([published('tv'), published('tv'), published('som')], {}).map(({ key }) => key)
  expect(keys).toEqual(['tv', 'tv-1', 'som'])
})

test('a row keeps its key when others arrive above it', () => {
  phoneWithBlocks()
  const at = (position: string) => ({ ...published('tv', 'zemba-text', { _id: undefined }), position })
  const keys = (...positions: string[]) => pageRows(positions.map(at), {}).map(({ key }) => key)
  expect(keys('contenttop1', 'contenttop2', 'contentmiddle1', 'contentmiddle1')).toEqual(
    expect.arrayContaining(keys('contenttop1', 'contentmiddle1', 'contentmiddle1')),
  )
})

test('tells the shell of the campaign, then opens the first link that an item has', () => {
  const phone = phoneWithBlocks()
  const item = published('tv', 'zemba-text', { crmkey: 'natal', coverUrl: '', link: 'categoria/tvs' })
  phone.draw(<FlexTessik data={[item]} />)
  fireEvent.press(screen.getByText('tv'))
  expect(phone.shell.calls).toContainEqual({
    module: 'ShellEventManager',
    operation: 'setExternalParameters',
    args: [{ chave: 'natal' }, true],
  })
  expect(homeTarget({ linkUrl: 'b', coverUrl: 'a' })).toEqual({ link: 'a' })
  expect(homeTarget({})).toBeUndefined()
})

test('hands a type that it does not know to the brand’s plug-in of that name', () => {
  const phone = phoneWithBlocks()
  BrandManager.init('ovra', { brandPlugins: [{ name: 'kelm-offer-banner', moduleCall: () => Titled }] })
  phone.draw(<FlexTessik data={[published('loja', 'KELM-offer-banner')]} />)
  expect(screen.getByText('loja')).toBeOnTheScreen()
})

test('labels a block where the settings ask for it', () => {
  const phone = startPhone()
  phone.draw(
    <PublicationLabel
      configs={{ showPublishes: true }}
      publication={published('Vitrine A', 'zemba-vitrine')}
    />,
  )
  expect(screen.getByText('Vitrine A >> zemba-vitrine >> contenttop1 ⬇︎⬇︎⬇︎')).toBeTruthy()
  phone.draw(<PublicationLabel configs={{}} publication={published('Vitrine A')} />)
  expect(screen.queryByText(/Vitrine A/)).toBeNull()
})

test.each([
  ['não', false],
  ['0', false],
  [undefined, false],
  ['', true],
  [null, true],
  ['sim', true],
  ['False', true],
])('reads the published switch %p as %p', (value, on) => expect(isTrue(value)).toBe(on))
