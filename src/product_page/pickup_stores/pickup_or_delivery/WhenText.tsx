import { Text } from '../../../design_kit'

/** When the customer has the product; today stands out. */
export const WhenText = ({ text, isToday, more }: WhenTextProps) => (
  <Text size="xs">
    <Text strong style={{ color: isToday ? '#24cbff' : '#676767' }}>
      {text}
    </Text>
    {more}
  </Text>
)
type WhenTextProps = { text: string; isToday: boolean; more?: string }
