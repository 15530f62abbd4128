import { Image, type ViewStyle } from 'react-native'
import { useOpener } from '../../core/links'
import { Touchable, useTheme } from '../../design_kit'
import { osName } from '../../platform/os'
import { raised } from '../../platform/raised'

/** Floats over the home and leads to the customer's account. */
export function AccountButton() {
  const { brand } = useTheme()
  const open = useOpener()
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel="Minha Conta"
      style={circle}
      onPress={() => open({ deeplink: `${brand}://account?title=Minha%20Conta` })}
    >
      <Image source={assets.account} style={{ width: 50, height: 50 }} />
    </Touchable>
  )
}

const circle: ViewStyle = {
  position: 'absolute',
  right: 10,
  // On an iPhone the shell's own bar lies over the lower part.
  bottom: osName === 'ios' ? 60 : 10,
  width: 50,
  height: 50,
  borderRadius: 25,
  backgroundColor: 'white',
  ...raised(4),
}
