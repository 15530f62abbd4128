import { page } from './blocks'
import type { Edition } from './edition'
import { playQuiz } from './playQuiz'
import { playStories } from './playStories'

/** A page to play with: stories, a quiz and a guide that asks questions, each ending at something to buy. */
export function playPage(edition: Edition) {
  const { draw, brand } = edition
  // Links of the apps begin with the first letters of their brands.
  const app = brand.slice(0, 4)
  return page('jogue-e-descubra', {
    contenttop1: { type: 'stories', children: playStories(draw, app) },
    contenttop2: playQuiz(edition),
  })
}
