/*
 * Shows the button in each variant and size, then the states and extras that a variant can be
 * combined with: loading, disabled, icons, full width and a long label.
 */
import { Button, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * Each name becomes both the `variant` prop and the title of a specimen, so a name added here gets
 * its own row.
 */
const variants = ['default', 'primary', 'simple', 'decorative', 'prime', 'fakeButton'] as const
const sizes = ['sm', 'md', 'lg'] as const
/**
 * Wrapping keeps the buttons whole in a narrow gallery, as they move to the next line.
 */
const row = { flexWrap: 'wrap', gap: 8, alignItems: 'center' } as const

export const specimens: Specimens = {
  ...Object.fromEntries(
    variants.map((variant) => [
      variant,
      <View key={variant} inline style={row}>
        {sizes.map((size) => (
          <Button key={size} variant={variant} size={size} value="Comprar" />
        ))}
      </View>,
    ]),
  ),
  'loading, disabled, with icons': (
    <View inline style={row}>
      <Button variant="primary" value="Comprar" loading />
      <Button variant="primary" value="Comprar" disabled />
      <Button variant="primary" value="Pronto" icon={{ image: 'icon-check', width: 16, height: 16 }} />
      <Button
        variant="default"
        value="Pronto"
        icon={{ image: 'icon-check', width: 16, height: 16, position: 'before' }}
      />
    </View>
  ),
  'extended, full width, with shadow': (
    <Button variant="primary" value="Continuar" extended fullWidth shadow />
  ),
  'a long label': (
    <Button
      variant="primary"
      value="Adicionar ao carrinho e continuar comprando"
      icon={{ image: 'icon-basket', width: 20, height: 20 }}
    />
  ),
}
