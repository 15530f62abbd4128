import { Card, type CardProps } from '../../design_kit'

/** The card of a section or a form. It is as tall as its content, even if it shares a box with others. */
export const Panel = ({ style, ...card }: CardProps) => (
  <Card variant="primary" {...card} style={[{ flexBasis: 'auto' }, style]} />
)
