/*
 * Lays a badge and the title over the cover picture and makes the whole card one button. The
 * picture comes first in the tree, so the others are drawn above it. A story without a title is
 * still announced, as "História".
 */
import { Image, StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { Touchable } from '../../design_kit'
import type { Story } from './readStories'
import { StoryBadge } from './StoryBadge'

/** The cover of a story. */
export function StoryCard({ story: { title, cover }, onPress }: StoryCardProps) {
  return (
    <Touchable accessibilityLabel={title || 'História'} onPress={onPress} style={card}>
      <Image source={{ uri: cover }} style={StyleSheet.absoluteFill} />
      <View style={{ padding: 6 }}>
        <StoryBadge size={28} />
      </View>
      <View style={foot}>
        <Text numberOfLines={3} style={name}>
          {title}
        </Text>
      </View>
    </Touchable>
  )
}
type StoryCardProps = { story: Story; onPress: () => void }

/**
 * The free space goes between badge and title, which puts them at the top and the foot. The grey
 * shows until the cover has loaded.
 */
const card: ViewStyle = {
  width: 110,
  height: 200,
  borderRadius: 8,
  overflow: 'hidden',
  justifyContent: 'space-between',
  backgroundColor: '#ccc',
}
/**
 * A dark strip that keeps the white title legible on a light cover.
 */
const foot: ViewStyle = { padding: 8, backgroundColor: 'rgba(0, 0, 0, 0.45)' }
const name: TextStyle = { color: 'white', fontSize: 13, fontWeight: 'bold' }
