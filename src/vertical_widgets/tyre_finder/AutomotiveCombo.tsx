import { useState } from 'react'
import type { TextStyle, ViewStyle } from 'react-native'
import { useOpener } from '../../core/links'
import { Text, ThemeProvider, Touchable, View } from '../../design_kit'
import { CarSelectCombo, type CarSelectComboProps } from './CarSelectCombo'
import { FinderBanner } from './FinderBanner'
import { TireSelectCombo } from './TireSelectCombo'

/** The tyre finder: by vehicle, or by the measure that a tyre has. */
export function AutomotiveCombo({ credentials, defaultTab, saveOption }: AutomotiveComboProps) {
  const [isByMeasure, setByMeasure] = useState(defaultTab === 'tire')
  const open = useOpener()
  const redirect = (path: string) => open({ deeplink: `ovra://navigation${path}` })
  const tab = (name: string, byMeasure: boolean) => {
    const isOpen = byMeasure === isByMeasure
    return (
      <Touchable
        accessibilityRole="tab"
        aria-selected={isOpen}
        onPress={() => setByMeasure(byMeasure)}
        style={{ flex: 1 }}
      >
        <View style={[heading, { borderBottomColor: isOpen ? '#e60014' : '#000000' }]}>
          <Text strong={isOpen} textAlign="center" style={{ color: 'white', fontSize: 20 }}>
            {name}
          </Text>
        </View>
      </Touchable>
    )
  }
  return (
    // The finder looks the same, and leads to the same tyres, in every brand.
    <ThemeProvider theme={{ brand: 'ovra' }}>
      <View>
        <FinderBanner />
        <Text accessibilityRole="header" textAlign="center" style={title}>
          procurar seu pneu aqui
        </Text>
        <Text strong textAlign="center" numberOfLines={1} adjustsFontSizeToFit style={subtitle}>
          é bem mais fácil!
        </Text>
        <View inline accessibilityRole="tablist" style={side}>
          {tab('por veículo', false)}
          {tab('por medida', true)}
        </View>
        <View style={[side, panel]}>
          {isByMeasure ? (
            <TireSelectCombo redirect={redirect} />
          ) : (
            <CarSelectCombo
              credentials={credentials}
              saveOption={saveOption}
              redirect={redirect}
              changeCombo={() => setByMeasure(true)}
            />
          )}
        </View>
      </View>
    </ThemeProvider>
  )
}
export type AutomotiveComboProps = Pick<CarSelectComboProps, 'credentials' | 'saveOption'> & {
  /** "tire" opens the search by measure first. */
  defaultTab?: string
}

const title: TextStyle = { marginTop: 25, color: 'white', fontSize: 22 }
const subtitle: TextStyle = { marginBottom: 20, color: 'white', fontSize: 36 }
const side: ViewStyle = { marginHorizontal: 10 }
const heading: ViewStyle = { paddingVertical: 10, borderBottomWidth: 6 }
const panel: ViewStyle = {
  marginBottom: 12,
  backgroundColor: '#fafafa',
  borderWidth: 2,
  borderColor: '#e8e5e5',
  borderRadius: 5,
}
