/*
 * Draws one page of the introduction and the row of dots that goes with it. Neither keeps state:
 * the content and the current index come in as props, so the dots follow whatever the parent
 * counts.
 */
import { Image, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { screenWidth } from '../../../platform/screenSize'

/** A page as editors fill it in. */
export type OnboardingContent = { page_image?: string; page_title?: string; page_description?: string }

/**
 * Each field may be missing. The texts are then empty, while the picture keeps its room.
 */
export function OnboardingPage({ page }: { page: OnboardingContent }) {
  // A picture from the network has no size of its own in React Native, so it is set here: a square
  // of 144 on a screen 360 wide.
  const size = screenWidth() * 0.4
  return (
    <View style={column}>
      <Image source={{ uri: page.page_image }} resizeMode="cover" style={{ width: size, height: size }} />
      <Text accessibilityRole="header" style={title}>
        {page.page_title}
      </Text>
      <Text style={description}>{page.page_description}</Text>
    </View>
  )
}

/** Where the customer is among the pages. */
export const OnboardingDots = ({ count, current }: { count: number; current: number }) => (
  <View style={dots}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={[dot, index === current && currentDot]} />
    ))}
  </View>
)

const column: ViewStyle = {
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 30,
}
const title: TextStyle = {
  marginTop: 40,
  fontSize: 22,
  fontWeight: 'bold',
  color: 'black',
  textAlign: 'center',
}
const description: TextStyle = { marginTop: 10, fontSize: 16, color: '#999', textAlign: 'center' }
const dots: ViewStyle = {
  flexDirection: 'row',
  height: 22,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 20,
}
const dot: ViewStyle = { width: 10, height: 10, borderRadius: 6, backgroundColor: '#EBEEF0' }
/**
 * Laid over dot, whose radius of 6 is half of this size, so the larger dot is still a full circle.
 */
const currentDot: ViewStyle = { width: 12, height: 12, backgroundColor: '#e60014' }
