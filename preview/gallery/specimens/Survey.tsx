/*
 * Draws the cards of the survey one at a time, without running the survey. The cards get a made-up
 * survey object whose handlers do nothing, so each specimen stays in the state it was given.
 */
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { BrandCard } from '../../../src/brand_views'
import { MessageCard } from '../../../src/content_blocks/survey/cards/MessageCard'
import { LowScoreQuestion } from '../../../src/content_blocks/survey/cards/LowScoreQuestion'
import { ReviewCard } from '../../../src/content_blocks/survey/cards/ReviewCard'
import { ScoreCard } from '../../../src/content_blocks/survey/cards/ScoreCard'
import { screenWidth } from '../../../src/platform/screenSize'
import type { Specimens } from '../specimen'

const nothing = () => undefined
/**
 * A score of -1 means none yet, because 0 is a score that can be given. Specimens spread this
 * object and change a copy.
 */
const survey = {
  slides: [],
  page: 0,
  score: -1,
  suggestion: '',
  markScore: nothing,
  giveScore: nothing,
  write: nothing,
  sendSuggestion: nothing,
  refuseReview: nothing,
  review: async () => undefined,
}
/**
 * The width is measured once, at load, and not again when the window changes: a screen of 360
 * gives a card of 336.
 */
const onCard = (slide: ReactElement) => (
  <View style={{ width: screenWidth() - 24 }}>
    <BrandCard>{slide}</BrandCard>
  </View>
)

export const specimens: Specimens = {
  'no score yet': onCard(<ScoreCard survey={survey} />),
  'the lowest score is marked': onCard(<ScoreCard survey={{ ...survey, score: 0 }} />),
  'the highest score is marked': onCard(<ScoreCard survey={{ ...survey, score: 10 }} />),
  'what could be better': onCard(<LowScoreQuestion survey={{ ...survey, score: 4 }} />),
  'it is written': onCard(<LowScoreQuestion survey={{ ...survey, score: 4, suggestion: 'Mais fotos' }} />),
  'a review, where the brand asks for one': onCard(<ReviewCard survey={{ ...survey, score: 10 }} />),
  thanks: onCard(<MessageCard />),
}
