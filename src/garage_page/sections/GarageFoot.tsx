import { View } from '../../design_kit'
import { osName } from '../../platform/os'

/** On iOS the shell's tab bar lies over the page's end. */
export const GarageFoot = () => osName === 'ios' && <View style={{ height: 60 }} />
