/*
 * Offers the customer two answers, to review the app now or not, and hands either to the survey.
 * It appears only when `roadOf` puts the review slide on the road, and draws nothing for a brand
 * that has no texts for it.
 */
import { View, type ViewStyle } from 'react-native'
import { BrandManager } from '../../../core/brand'
import { surveyTexts } from '../texts'
import type { Survey } from '../useSurvey'
import { NpsReviewButton } from './NpsConfirmButton'
import { Heading, Line, SlideFrame } from './SlideFrame'

/** Asks who likes the app to say so in the store. */
export function ReviewCard({ survey }: { survey: Survey }) {
  const { review } = surveyTexts[BrandManager.brand]
  if (!review) return null
  // Grey for each brand that shows it, whatever the default of `SlideFrame`.
  return (
    <SlideFrame isGrey>
      <Heading>{review.title}</Heading>
      <Line>{review.subtitle}</Line>
      <View style={row}>
        <NpsReviewButton text="AGORA NÃO" onPress={survey.refuseReview} />
        <NpsReviewButton text="AVALIAR" onPress={() => void survey.review()} />
      </View>
    </SlideFrame>
  )
}

/**
 * The full width matters: the buttons take their 45% from it.
 */
const row: ViewStyle = { flexDirection: 'row', justifyContent: 'center', width: '100%' }
