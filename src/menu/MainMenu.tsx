import { useEffect } from 'react'
import type { MenuSection } from '../core/api'
import { BrandManager } from '../core/brand'
import { readList, type ListSetting, type ScreenConfigs } from '../core/config'
import { leaveBreadcrumb } from '../core/links'
import { EventManager, NativeBridge, useAppearances, useBackKey } from '../core/shell'
import { logMenuScreen } from '../core/tracking'
import { MenuList } from './MenuList'
import { mainRows, type MenuEntry } from './menuRows'

/** The first level of the menu. */
export function MainMenu({ configs, sections, onPress }: MainMenuProps) {
  const { screen_id: screenId, ignoredSections } = configs
  const stopReporting = useAppearances(screenId, () => logMenuScreen(BrandManager.brand))
  useBackKey(() => NativeBridge.Navigation.closeShellContainer())
  useEffect(() => {
    EventManager.sendEvent('NavigationEvent', { title: BrandManager.texts.departmentTitle, rootVc: true })
    leaveBreadcrumb('MenuScreen didMount', { type: 'log' })
  }, [])

  function press(entry: MenuEntry) {
    stopReporting()
    onPress(entry)
  }
  const ignored = readList(ignoredSections as ListSetting | undefined)
  return <MenuList rows={mainRows(sections, BrandManager.brand, ignored)} onPress={press} />
}
type MainMenuProps = {
  configs: ScreenConfigs
  sections: MenuSection[]
  onPress: (entry: MenuEntry) => void
}
