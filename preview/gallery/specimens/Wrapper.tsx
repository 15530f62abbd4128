import { Text, Wrapper } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const lines = Array.from({ length: 12 }, (_line, index) => (
  <Text key={index} size="sm" spacing="xs">
    Prateleira {index + 1}
  </Text>
))

export const specimens: Specimens = {
  'of a fixed height': <Wrapper height={140}>{lines}</Wrapper>,
  sideways: <Wrapper horizontal>{lines}</Wrapper>,
}
