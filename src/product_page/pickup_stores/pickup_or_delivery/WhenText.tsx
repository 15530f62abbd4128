import { Text } from '../../../design_kit'

/** When the customer gets the product, highlighted if that is today. */
export const WhenText = ({ text, isToday, more }: WhenTextProps) => (
  <Text size="xs">
    <Text strong style={{ color: isToday ? '#24cbff' : '#676767' }}>
      {text}
    </Text>
    {more}
  </Text>
)
type WhenTextProps = { text: string; isToday: boolean; more?: string }
