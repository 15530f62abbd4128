/*
 * Tests the text blocks by drawing them on the phone that `startPhone` gives and looking at what
 * the screen holds. Rich text is tested from two sides: `readRichText` by the runs and numbers it
 * returns, ZembaRichText by what it draws and which links it opens. The rest covers plain text,
 * the message bar and the two seller blocks.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { MessageBar } from './MessageBar'
import { readRichText } from './rich_text/readRichText'
import { SellerHeader } from './seller/SellerHeader'
import { StoreInStoreInfo } from './seller/StoreInStoreInfo'
import { ZembaRichText } from './ZembaRichText'
import { ZembaText } from './ZembaText'

test('published text keeps its lines, and cuts endless ones', () => {
  const phone = startPhone()
  phone.draw(<ZembaText theme="black" componentData={{ textContent: `um\n\ndois\n${'x'.repeat(40000)}` }} />)
  // The pattern asks for at least one character, so an empty line isn't among these texts.
  const texts = screen.getAllByText(/./)
  // The 40000 letters come out in pieces of at most 15000: 15000 + 15000 + 10000.
  expect(texts.map(({ props }) => (props.children as string).length)).toEqual([2, 4, 15000, 15000, 10000])
  expect(texts[0]).toHaveStyle({ color: 'white' })
  phone.draw(<ZembaText />)
  expect(screen.toJSON()).toBeNull()
})

test('rich text is cut where its looks change, and numbers its lists by depth', () => {
  const item = (text: string, depth = 0, type = 'ordered-list-item') => ({ text, depth, type })
  const blocks = readRichText({
    blocks: [
      {
        text: 'Veja as ofertas',
        inlineStyleRanges: [{ offset: 0, length: 7, style: 'BOLD' }],
        entityRanges: [{ offset: 5, length: 10, key: 0 }],
      },
      item('a'),
      item('b', 1),
      item('c'),
      item('-', 0, 'unstyled'),
      item('d'),
      { text: 'x', entityRanges: [{ offset: 0, length: 1, key: 'constructor' }] },
    ],
    entityMap: { 0: { data: { url: 'ofertas' } } },
  })
  // Bold covers 0 to 7 and the link 5 to 15, so the text is cut at 5 and at 7: "Veja " is bold,
  // "as" is both, and the rest is only a link.
  expect(blocks[0]?.runs).toEqual([
    { text: 'Veja ', styles: ['BOLD'], link: undefined },
    { text: 'as', styles: ['BOLD'], link: 'ofertas' },
    { text: ' ofertas', styles: [], link: 'ofertas' },
  ])
  // The deeper "b" starts its own count at 1, and "c" goes on with 2 after it. The unstyled "-"
  // ends the list, so "d" starts at 1 again.
  expect(blocks.map(({ number }) => number)).toEqual([undefined, 1, 1, 2, undefined, 1, undefined])
  // A plain object inherits a `constructor`, so a bare lookup in `entityMap` would find something;
  // it must not count as an entity.
  expect(blocks[6]?.runs[0]?.link).toBeUndefined()
})

describe('rich text', () => {
  const contentJson = JSON.stringify({
    blocks: ['um', 'dois', 'três'].map((text, index) => ({
      text,
      entityRanges: index ? [] : [{ offset: 0, length: 2, key: 0 }],
    })),
    entityMap: { 0: { data: { url: 'hotsite/um' } } },
  })

  test('unfolds what editors cut, with no block lost', async () => {
    startPhone().draw(<ZembaRichText componentData={{ contentJson, cutInMobile: '1' }} />)
    expect(screen.queryByText('dois')).toBeNull()
    fireEvent.press(screen.getByText('mostrar mais'))
    expect(await screen.findByText('mostrar menos')).toBeOnTheScreen()
    // `getByText` throws on two matches as well as on none, so this also proves that no block is
    // drawn twice.
    for (const text of ['um', 'dois', 'três']) expect(screen.getByText(text)).toBeOnTheScreen()
  })

  test('opens its links, by the page that asks to', async () => {
    const phone = startPhone()
    phone.draw(<ZembaRichText componentData={{ contentJson }} configs={{ brand: 'pilo' }} />)
    fireEvent.press(screen.getByRole('link'))
    // Without `onPress` the block opens the link itself, and the brand from `configs` leads the
    // address.
    await waitFor(() => expect(phone.shell.links).toEqual(['pilo://navigation/hotsite/um']))
    const press = jest.fn()
    phone.draw(<ZembaRichText componentData={{ contentJson }} onPress={press} />)
    fireEvent.press(screen.getByRole('link'))
    // With `onPress` the caller gets the link as the content has it, with no brand before it.
    expect(press).toHaveBeenCalledWith({ link: 'hotsite/um' })
  })

  test('draws nothing that it can’t read', () => {
    // Keeps the expected warning out of the test output; the real `console.warn` is put back at
    // the end for the tests that follow.
    const warn = jest.spyOn(console, 'warn').mockImplementation()
    startPhone().draw(<ZembaRichText componentData={{ contentJson: '{' }} />)
    expect(screen.toJSON()).toBeNull()
    expect(warn).toHaveBeenCalled()
    warn.mockRestore()
  })
})

test('a message bar keeps its words until it has faded', async () => {
  const phone = startPhone()
  const bar = (visible: boolean) => (
    <MessageBar visible={visible}>
      <Text>Filtrado</Text>
    </MessageBar>
  )
  const { rerender } = phone.draw(bar(true))
  rerender(bar(false))
  // The bar has already been told to hide, yet its child must still be there; it may go only some
  // time later, hence the wait below.
  expect(screen.getByText('Filtrado')).toBeTruthy()
  await waitFor(() => expect(screen.queryAllByText('Filtrado').length).toBe(0))
})

test('a seller’s dialog tells what the card cuts, and its policies', () => {
  const seller = { name: 'Casa Moura', description: 'Móveis', policy: { delivery: 'Em dois dias' } }
  startPhone().draw(<SellerHeader {...seller} score={4.5} />)
  expect(screen.getByText('4.5')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('mais informações'))
  // One is in the card, the other in the dialog.
  expect(screen.getAllByText('Móveis')).toHaveLength(2)
  expect(screen.getByText('Em dois dias')).toBeOnTheScreen()
  // This policy has no `exchange`, so not even the heading may show.
  expect(screen.queryByText('devolução')).toBeNull()
})

test('a store in the store opens each of its texts', () => {
  startPhone().draw(<StoreInStoreInfo name="Casa Moura" policy={{ exchange: 'Sete dias' }} />)
  expect(screen.queryByText('Sete dias')).toBeNull()
  // The same words head the page once it is open; while it is closed, the row is the single match.
  fireEvent.press(screen.getByText('políticas de devolução'))
  expect(screen.getByText('Sete dias')).toBeOnTheScreen()
})
