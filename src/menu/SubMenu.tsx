import { useEffect, useEffectEvent, useState } from 'react'
import { BrandManager } from '../core/brand'
import type { ScreenConfigs } from '../core/config'
import { leaveBreadcrumb } from '../core/links'
import { EventManager, useAppearances, useBackKey, useIsCovered } from '../core/shell'
import { gate } from '../core/timing'
import { logAnalyticsEventOnPressMenuItem, logMenuScreen } from '../core/tracking'
import { MenuList } from './MenuList'
import { subRows, type MenuEntry } from './menuRows'
import { linkOf } from './openEntry'

/** What lies below an entry of the main menu. */
export function SubMenu({ configs, entry, onPress, onClose }: SubMenuProps) {
  const { screen_id: screenId } = configs
  const report = () => logAnalyticsEventOnPressMenuItem(entry, BrandManager.brand, linkOf(entry))
  const stopReporting = useAppearances(screenId, report)

  function close() {
    EventManager.sendEvent('NavigationEvent', { title: BrandManager.texts.departmentTitle })
    onClose()
  }
  useBackKey(() => {
    logMenuScreen(BrandManager.brand)
    close()
  })

  /** Throttled from the start, while the level slides in: the second half of a double tap must not choose from it. */
  const [mayPress] = useState(() => gate(300))
  const open = useEffectEvent(() => {
    mayPress()
    EventManager.sendEvent('NavigationEvent', { title: entry.title, isSubMenu: true })
    leaveBreadcrumb('SubMenuScreen didMount', { type: 'log' })
    report()
  })
  const isCovered = useIsCovered()
  const goBack = useEffectEvent(() => {
    if (isCovered()) return
    close()
    EventManager.sendEvent('goBack')
  })
  useEffect(() => {
    open()
    const listening = EventManager.addListener('goBack', () => goBack())
    return () => listening.remove()
  }, [])

  function press(pressed: MenuEntry) {
    if (!mayPress()) return
    stopReporting()
    onPress(pressed)
  }
  return <MenuList rows={subRows(entry, BrandManager.brand)} onPress={press} />
}
type SubMenuProps = {
  configs: ScreenConfigs
  entry: MenuEntry
  onPress: (entry: MenuEntry) => void
  onClose: () => void
}
