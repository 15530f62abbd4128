import { Text } from '../../design_kit'

export const SoldOut = () => (
  <Text size="md" textAlign="center">
    Ops! Já vendemos o estoque
  </Text>
)
