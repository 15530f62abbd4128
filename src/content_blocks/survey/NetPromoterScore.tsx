/*
 * Draws the survey as one card with a pager inside, a page for each slide that the score has led
 * to. `useSurvey` holds the state and says which slides there are and which one is in view. The
 * cards read that state and call its functions, so an answer given in a card comes back here as a
 * new page. Some brands put the card under a heading.
 */
import { useState, type ReactElement } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { BrandCard, BrandContainer } from '../../brand_views'
import { Pager } from '../../content_engine'
import { BrandManager, type BrandKey } from '../../core/brand'
import { screenWidth } from '../../platform/screenSize'
import { MessageCard } from './cards/MessageCard'
import { LowScoreQuestion } from './cards/LowScoreQuestion'
import { ReviewCard } from './cards/ReviewCard'
import { ScoreCard } from './cards/ScoreCard'
import type { Slide } from './road'
import { useSurvey, type Survey } from './useSurvey'

/** How likely are you to recommend the app? A low score is asked what to improve, a high one maybe for a review. */
export function NetPromoterScore({ style, ...options }: NetPromoterScoreProps) {
  // All props but `style` are meant for the hook.
  const survey = useSurvey(options)
  // A first guess, so that the pager has a width to draw with: 336 on a screen of 360. `onLayout`
  // then replaces it with the measured one.
  const [width, setWidth] = useState(screenWidth() - 24)
  const card = (
    <BrandCard style={style}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={{ overflow: 'hidden' }}>
        <Pager
          pages={survey.slides}
          index={survey.page}
          pageWidth={width}
          renderPage={(slide) => cards[slide](survey)}
        />
      </View>
    </BrandCard>
  )
  // With or without a heading, `style` goes to the card and not to the container around it.
  if (!hasHeading[BrandManager.brand]) return card
  return (
    <BrandContainer
      title="A gente quer saber sua opinião!"
      backgroundColor="transparent"
      innerContainerType="card"
    >
      {card}
    </BrandContainer>
  )
}
type NetPromoterScoreProps = {
  style?: StyleProp<ViewStyle>
  screen: string
  customerId: string
  onRecorded: () => void
}

/**
 * Keyed by `Slide`, so a new kind of slide does not compile until it has a card here.
 */
const cards: Record<Slide, (survey: Survey) => ReactElement | null> = {
  score: (survey) => <ScoreCard survey={survey} />,
  question: (survey) => <LowScoreQuestion survey={survey} />,
  review: (survey) => <ReviewCard survey={survey} />,
  message: () => <MessageCard />,
}
const hasHeading: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: true, vrun: false }
