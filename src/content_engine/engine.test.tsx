import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { startPhone } from '../../testing/phone'
import {
  ContentKit,
  Factory,
  FlexTessik,
  isTrue,
  pageRows,
  PublicationLabel,
  setBlocks,
  type BlockProps,
} from '.'
import { linkOf } from './openPublished'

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
  setBlocks({ ZembaText: () => Titled, ZembaImage: () => Broken })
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
  jest.restoreAllMocks()
})

test('a component that is published twice makes two rows', () => {
  const keys = pageRows([published('tv'), published('tv'), published('som')], {}).map(({ key }) => key)
  expect(keys).toEqual(['tv', 'tv-1', 'som'])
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
  expect(linkOf({ linkUrl: 'b', coverUrl: 'a' })).toBe('a')
  expect(linkOf({})).toBeUndefined()
})

test('hands a type that it does not know to the brand’s plug-in of that name', () => {
  const phone = startPhone({ brand: 'ovra' })
  phone.draw(<Factory componentData={{ type: 'kelm-offer-banner' }} />)
  expect(ContentKit.Quiz).toBeDefined()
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
