import { Card, type CardProps } from '../../design_kit'

/** The card of a section or a form, as tall as its content also where several share a box. */
export const Panel = ({ style, ...card }: CardProps) => (
  <Card variant="primary" {...card} style={[{ flexBasis: 'auto' }, style]} />
)
