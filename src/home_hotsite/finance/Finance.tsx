import { useState } from 'react'
import { View } from 'react-native'
import { useNativeConfig, type ScreenProperties, type Settings } from '../../core/config'
import { Hotsite } from '../hotsite/Hotsite'
import { FinanceTabBar } from './FinanceTabBar'
import { financeTabs } from './financeTabs'

/** The area of the brand's credit card: three published pages. It stays empty until the shell has said how those run. */
export function Finance(properties: ScreenProperties) {
  const settings = useNativeConfig('hotsite')?.extras
  return settings ? <FinanceTabs {...properties} menuConfig={settings} /> : null
}

function FinanceTabs({ menuConfig, ...properties }: ScreenProperties & { menuConfig: Settings }) {
  const { configs } = properties
  const tabs = financeTabs(configs)
  const [active, setActive] = useState(0)
  const [opened, setOpened] = useState([0])

  function open(tab: number) {
    setActive(tab)
    if (!opened.includes(tab)) setOpened([...opened, tab])
  }
  const pageConfigs = { module_name: configs.module_name, brand: configs.brand, ...menuConfig }
  return (
    <View style={{ flex: 1 }}>
      <FinanceTabBar
        brand={configs.brand}
        titles={tabs.map(({ title }) => title)}
        active={active}
        onPress={open}
      />
      {tabs.map(({ page }, tab) =>
        // A page that was opened stays as the customer left it.
        opened.includes(tab) ? (
          <View key={tab} style={{ flex: 1, display: tab === active ? 'flex' : 'none' }}>
            <Hotsite screenProps={{ configs: pageConfigs, slugURL: page }} />
          </View>
        ) : null,
      )}
    </View>
  )
}
