/*
 * Puts together a page of games and the blocks around them. Stories, quiz and wizard come from
 * their own builders, which receive the edition or parts of it; this function adds titles, timers
 * and the terms of the coupon. Both timers end at endOfDay for the same world, so they run out
 * together.
 */
import { page } from './blocks'
import type { Edition } from './edition'
import { endOfDay } from './finalDate'
import { playQuiz } from './playQuiz'
import { playStories } from './playStories'
import { playWizard } from './playWizard'

/** A page with games: stories, a quiz and a guide with questions, each of which leads to products. */
export function playPage(edition: Edition) {
  const { draw, brand, tone, world } = edition
  // The tone keeps its colour without the leading #, which the timer blocks need.
  const colour = `#${tone.colour}`
  // The scheme of the brand's deep links.
  const app = brand.slice(0, 4)
  // In contenttop3 the banner's fields are spread first, so the explicit ones below them win. The
  // same banner is drawn again for image, which takes only its big picture.
  return page('jogue-e-descubra', {
    contenttop1: { type: 'stories', children: playStories(draw, app) },
    contenttop2: playQuiz(edition),
    contenttop3: {
      type: 'progress-bar-timer',
      ...draw.banner(['trophy'], 'Quiz premiado', 'o cupom vale só hoje', { size: [750, 240] }),
      image: draw.banner(['trophy'], 'Quiz premiado', 'o cupom vale só hoje', { size: [750, 240] }).big,
      alternateText: 'Quiz premiado',
      linkUrl: 'hotsite/semana-da-casa',
      finalDate: endOfDay(world),
      mainText: 'o cupom termina em',
      firstText: 'começou',
      lastText: 'último minuto',
      backgroundColor: '#1d2740',
      progressBarColor: colour,
    },
    contenttop4: { type: 'zemba-title', contentTitle: 'Não sabe o que dar?' },
    contenttop5: playWizard(edition),
    contenttop6: { type: 'zemba-title', contentTitle: 'O quiz de hoje fecha em' },
    contenttop7: { type: 'circular-timer', finalDate: endOfDay(world), progressColor: colour },
    contenttop8: {
      type: 'zemba-text',
      textContent: 'O cupom do quiz vale uma vez por cliente, em compras a partir de R$ 300.',
    },
  })
}
