import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs'
import { Image, type ImageSourcePropType } from 'react-native'
import { osName } from '../../platform/os'

/** How the feed's tab bars look; the editions differ in the colour of the chosen tab. */
export const tabBarOptions = (activeTint?: string): BottomTabNavigationOptions => ({
  tabBarActiveTintColor: activeTint,
  tabBarInactiveTintColor: '#929292',
  // An iPhone's bar has the same height, and what the home bar takes.
  tabBarStyle: { ...(osName !== 'ios' && { height: 49 }), padding: 0, backgroundColor: '#fafafa' },
  tabBarLabelStyle: { fontSize: 9 },
  animation: 'none',
})

export const tab = (title: string, picture: () => ImageSourcePropType | undefined) => ({
  title,
  tabBarIcon: ({ color }: { color: string }) => (
    <Image source={picture()} tintColor={color} resizeMode="contain" style={icon} />
  ),
})

const side = osName === 'ios' ? 30 : 24
const icon = { width: side, height: side }
