/*
 * Follows one back key through two stacked screens, to check that a covered screen ignores it and
 * that the newest active handler on the front screen gets it.
 */
import { act, render } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { ShellScreen, useBackKey } from '.'

function Waiting({ onBack, isActive }: { onBack: () => void; isActive?: boolean }) {
  useBackKey(onBack, isActive)
  return null
}

test('the back key goes to what began last to wait for it, on the screen in front', async () => {
  const { shell } = startPhone()
  const heard: string[] = []
  const screens = (isSheetOpen: boolean) => (
    <>
      <ShellScreen id="Hotsite-1">
        <Waiting onBack={() => heard.push('sheet')} isActive={isSheetOpen} />
        <Waiting onBack={() => heard.push('page')} />
      </ShellScreen>
      <ShellScreen id="Hotsite-2">{null}</ShellScreen>
    </>
  )
  // Without an argument the order of the screens stays as it was. `splice(0)` empties the record,
  // so each result holds one press only.
  async function press(inFront?: string) {
    if (inFront) shell.emit('screenDidAppear', { screen_id: inFront })
    await act(async () => shell.back())
    return heard.splice(0)
  }

  const { rerender } = render(screens(false))
  // `Hotsite-2` registered last and so lies in front; the page's handler on `Hotsite-1` declines
  // the key.
  expect(await press()).toEqual([])
  expect(await press('Hotsite-1')).toEqual(['page'])
  rerender(screens(true))
  // The sheet stands before the page in the tree but became active later, and it is the time of
  // activation that counts.
  expect(await press()).toEqual(['sheet'])
  expect(await press('Hotsite-2')).toEqual([])
  expect(await press('Hotsite-1')).toEqual(['sheet'])
  rerender(screens(false))
  expect(await press()).toEqual(['page'])
})
