/*
 * Shows links as text, in two sizes and around an icon. The icon has no words, so that link
 * carries an accessibility label for screen readers.
 */
import { Link, Svg, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  text: <Link href="pilo://orders">Ver meus pedidos</Link>,
  'sizes, without underline': (
    <View style={{ gap: 8 }}>
      <Link size="xs">saiba mais</Link>
      <Link size="md" underline={false}>
        Política de troca e devolução
      </Link>
    </View>
  ),
  'around an icon': (
    <Link href="pilo://home" accessibilityLabel="Início">
      <Svg image="icon-brand-rounded" width={32} height={32} fill="primary" />
    </Link>
  ),
}
