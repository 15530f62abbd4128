import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { FadeIn, LoadingSpinner, Placeholder } from '../brand_views'
import { TessikService, type MenuSection } from '../core/api'
import type { ScreenProperties } from '../core/config'
import { useOpener } from '../core/links'
import { useLoad } from '../core/loading'
import { MainMenu } from './MainMenu'
import type { MenuEntry } from './menuRows'
import { openEntry, productOf } from './openEntry'
import { SubMenu } from './SubMenu'

/** The department menu, as editors publish it. */
export function Department({ configs }: ScreenProperties) {
  const { state, reload } = useLoad('menu', loadMenu)
  const open = useOpener(configs)
  const [opened, setOpened] = useState<MenuEntry>()

  if (state.status === 'loading') return <LoadingSpinner />
  if (state.status === 'failed') return <Placeholder onRetry={reload} />

  function pressMain(entry: MenuEntry) {
    if (entry.children?.length && !productOf(entry)) setOpened(entry)
    else pressSub(entry)
  }
  function pressSub(entry: MenuEntry) {
    if (entry.children) openEntry(open, entry)
  }
  // The main menu stays below, where the customer left it.
  return (
    <View style={page}>
      <MainMenu configs={configs} sections={state.data} onPress={pressMain} />
      {opened && (
        <FadeIn visible delay={0} style={[page, over]}>
          <SubMenu configs={configs} entry={opened} onPress={pressSub} onClose={() => setOpened(undefined)} />
        </FadeIn>
      )}
    </View>
  )
}

async function loadMenu(): Promise<MenuSection[]> {
  const menu = await new TessikService('hotsite').fetchMenuPublication()
  if (!menu?.menuItems) throw new Error('Menu sem itens')
  return menu.menuItems
}

const page: ViewStyle = { flex: 1, backgroundColor: '#f1f1f1' }
const over: ViewStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }
