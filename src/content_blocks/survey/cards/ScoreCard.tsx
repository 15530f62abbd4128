/*
 * Draws the first slide of the survey, with a control that depends on the brand. With
 * `ScoreButtons` a touch calls `giveScore` directly. With a rating bar a touch only marks the
 * score, which can still be changed, and a button below gives it. The marked score is kept in the
 * survey, so the bar and its button see the same value.
 */
import type { ReactElement } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { surveyTexts } from '../texts'
import type { Survey } from '../useSurvey'
import { NpsArrowButton } from './NpsArrowButton'
import { NpsConfirmButton } from './NpsConfirmButton'
import { NpsBrandRatingBar, NpsRatingBar } from './RatingBar'
import { ScoreButtons } from './ScoreButtons'
import { Heading, Line, SlideFrame } from './SlideFrame'

/** Asks for a score from 0 to 10: some brands take it at a touch, others have it confirmed. */
export function ScoreCard({ survey }: { survey: Survey }) {
  // Title and end labels are optional. The labels are drawn only if both exist, as they name the
  // two ends of the scale.
  const { title, description, unlikeText, likeText } = surveyTexts[BrandManager.brand].score
  const { control, button } = looks[BrandManager.brand]
  return (
    <SlideFrame>
      {title && <Heading>{title}</Heading>}
      <Line>{description}</Line>
      <View>
        {control(survey)}
        {unlikeText && likeText && (
          <View style={ends}>
            <Text style={[end, { fontSize: BrandManager.font.size.sm }]}>{unlikeText}</Text>
            <Text style={[end, { fontSize: BrandManager.font.size.sm }]}>{likeText}</Text>
          </View>
        )}
      </View>
      {button?.(survey)}
    </SlideFrame>
  )
}

/**
 * Without a `button` the control has to give the score by itself.
 */
type Look = { control: (survey: Survey) => ReactElement; button?: (survey: Survey) => ReactElement }
/**
 * Has to stand above `looks`, which reads it as soon as the module loads.
 */
const atATouch: Look = { control: ({ giveScore }) => <ScoreButtons onPress={giveScore} /> }

const looks: Record<BrandKey, Look> = {
  ovra: atATouch,
  vrun: atATouch,
  teka: {
    control: ({ score, markScore }) => <NpsRatingBar position={score} onPress={markScore} />,
    // A score below 0 means that none is marked yet, so there is nothing to confirm. 0 is a real
    // score and enables the button.
    button: ({ score, giveScore }) => (
      <NpsArrowButton text="Confirmar" disabled={score < 0} onPress={() => giveScore(score)} />
    ),
  },
  pilo: {
    control: ({ score, markScore }) => <NpsBrandRatingBar position={score} onPress={markScore} />,
    // The same rule as for teka; the survey test presses this button before a score is marked and
    // stays on the slide.
    button: ({ score, giveScore }) => (
      <NpsConfirmButton text="CONFIRMAR" disabled={score < 0} onPress={() => giveScore(score)} />
    ),
  },
}

/**
 * Pushes the two labels to the left and right ends of the control above them.
 */
const ends: ViewStyle = { flexDirection: 'row', justifyContent: 'space-between' }
const end: TextStyle = { color: '#333' }
