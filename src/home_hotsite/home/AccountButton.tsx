import { Image, View, type ViewStyle } from 'react-native'
import { useOpener } from '../../core/links'
import { Touchable, useTheme } from '../../design_kit'
import { osName } from '../../platform/os'
import { raised } from '../../platform/raised'

/** Leads to the customer's account. It has room of its own at the foot of the home, where it covers nothing. */
export function AccountButton() {
  const { brand } = useTheme()
  const open = useOpener()
  return (
    <View style={foot}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel="Minha Conta"
        style={circle}
        onPress={() => open({ deeplink: `${brand}://account?title=Minha%20Conta` })}
      >
        <Image source={assets.account} style={{ width: 50, height: 50 }} />
      </Touchable>
    </View>
  )
}

/** On an iPhone the shell's own bar lies over the lower part. */
const foot: ViewStyle = {
  alignItems: 'flex-end',
  paddingTop: 6,
  paddingRight: 10,
  paddingBottom: osName === 'ios' ? 60 : 10,
  borderTopWidth: 1,
  borderTopColor: '#E5E5E5',
  backgroundColor: 'white',
}
const circle: ViewStyle = {
  width: 50,
  height: 50,
  borderRadius: 25,
  backgroundColor: 'white',
  ...raised(4),
}
