/*
 * Connects the row of cards with the viewer through one player. The published block becomes a list
 * of stories, the player is built on that list, and a card opens its story by index. Cards and
 * player must therefore share the same list in the same order.
 */
import { ScrollView } from 'react-native'
import type { BlockProps } from '../../content_engine'
import { readStories } from './readStories'
import { StoryCard } from './StoryCard'
import { StoryViewer } from './StoryViewer'
import { usePlayer } from './usePlayer'

/** A row of cards; each opens its story, after which the following ones play. */
export function Stories({ componentData }: BlockProps) {
  const stories = readStories(componentData)
  const player = usePlayer(stories)
  // Stands after usePlayer because hooks can't be skipped; without stories neither row nor viewer
  // is drawn.
  if (!stories.length) return null
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ gap: 8, padding: 12 }}
      >
        {stories.map((story, index) => (
          <StoryCard key={story.id || index} story={story} onPress={() => player.open(index)} />
        ))}
      </ScrollView>
      <StoryViewer player={player} />
    </>
  )
}
