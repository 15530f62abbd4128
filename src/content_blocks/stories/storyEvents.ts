/*
 * Turns what happens in the stories into analytics actions for the native shell. Each event is
 * wrapped by `tracked` with a message of its own, names its action after the brand's stories page
 * and carries the story's id, title and a position.
 */
import { BrandManager } from '../../core/brand'
import { NativeBridge } from '../../core/shell'
import { brandPrefix, tracked } from '../../core/tracking'
import type { Story } from './readStories'

/**
 * A function, so that the brand is read when an event is told and not when the module loads.
 */
const page = () => `${brandPrefix(BrandManager.brand)}Stories`
/** Positions count from 1. */
const about = ({ id, title }: Story, position: number) => ({
  storyPos: position + 1,
  storyId: id,
  storyTitle: title,
})

/** What customers do with the stories of a page, told to the shell. */
export const storyEvents = {
  cardPressed: tracked('Erro ao adicionar marcação story', (story: Story, index: number) => {
    const action = `${page()}:Click`
    NativeBridge.Analytics.trackADBAction(action, { action, ...about(story, index) })
  }),
  opened: tracked('trackOpenedStory ERROR: ', (story: Story, index: number) => {
    const kind = { tipoPagina: 'Stories', Channel: 'Stories' }
    NativeBridge.Analytics.trackADBAction(page(), { '&&pageName': page(), ...kind, ...about(story, index) })
  }),
  acted: tracked('trackStoryActions ERROR: ', (name: StoryAction, story: Story, picture: number) => {
    // The position sent here is that of the picture, not of the story: the third picture, index 2,
    // is told as `storyPos` 3.
    const action = `${page()}:Click:${name}`
    NativeBridge.Analytics.trackADBAction(action, { '&&pageName': page(), action, ...about(story, picture) })
  }),
}
export type StoryAction = 'Forward' | 'Backward' | 'Pressed' | 'Close'
