import type { StackRoute } from '../core/navigation'
import { BrandManager } from '../core/brand'
import { Svg, Touchable } from '../design_kit'
import { osName } from '../platform/os'
import { accountNavigation, type AccountScreen } from './navigation'

/** The list has the shell's own bar, and the photos bring theirs. */
const withoutBar: AccountScreen[] = ['Order', 'ChatOffPhotoView']

/** An iPhone has no back key, so a bar over the screen offers the way back. */
export function barOf(name: AccountScreen): StackRoute['options'] {
  if (osName !== 'ios' || withoutBar.includes(name)) return
  return {
    headerShown: true,
    title: '',
    headerStyle: { backgroundColor: BrandManager.colors.primary_dark },
    headerShadowVisible: false,
    headerBackVisible: false,
    headerLeft: () => <BackButton />,
  }
}

const BackButton = () => (
  <Touchable role="button" aria-label="Voltar" onPress={accountNavigation.leave} style={{ padding: 10 }}>
    <Svg image="icon-chevron-left" width={24} height={24} fill="white" />
  </Touchable>
)
