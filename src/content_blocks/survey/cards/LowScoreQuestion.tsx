/*
 * Shows the slide that `roadOf` puts after a score of 6 or less: a question that repeats the
 * score, a field to write in and, for some brands, a button. Wording and layout of the question
 * differ by brand, so two tables keyed by brand draw the parts around the shared field. The text
 * itself lives in the survey's state; field and button both send it by `sendSuggestion`.
 */
import type { ReactElement } from 'react'
import { View, type TextStyle } from 'react-native'
import { ScalableText, Text } from '../../../brand_views'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { scoreWords, surveyTexts } from '../texts'
import type { Survey } from '../useSurvey'
import { NpsArrowButton } from './NpsArrowButton'
import { NpsConfirmButton } from './NpsConfirmButton'
import { Heading, Line, SlideFrame } from './SlideFrame'
import { SuggestionField } from './SuggestionField'

/** Asks who gave a low score what could be better. */
export function LowScoreQuestion({ survey }: { survey: Survey }) {
  const { placeholder } = surveyTexts[BrandManager.brand].question
  return (
    <SlideFrame>
      {questions[BrandManager.brand](survey.score)}
      <SuggestionField survey={survey} placeholder={placeholder} />
      {buttons[BrandManager.brand](survey)}
    </SlideFrame>
  )
}

/**
 * The score closes the title here, and the subtitle follows on a line of its own.
 */
const NumberedHeading = ({ score }: { score: number }) => {
  const { title, subtitle } = surveyTexts[BrandManager.brand].question
  return (
    <>
      <Heading>{`${title} ${score}`}</Heading>
      <Line>{subtitle}</Line>
    </>
  )
}

/**
 * Where the score stands depends on the brand's sentence, so the texts in `surveyTexts` and these
 * functions have to be changed together. For teka the score comes between title and subtitle, once
 * as a number and once as the word at that index of `scoreWords`.
 */
const questions: Record<BrandKey, (score: number) => ReactElement> = {
  ovra: (score) => <NumberedHeading score={score} />,
  vrun: (score) => <NumberedHeading score={score} />,
  teka(score) {
    const { title, subtitle } = surveyTexts.teka.question
    return (
      <ScalableText
        numberOfLines={2}
        style={[question, { width: '90%', fontSize: BrandManager.font.size.sm }]}
      >
        {`${title} ${score} `}
        <Text style={bold}>{`(${scoreWords[score]})! `}</Text>
        {subtitle}
      </ScalableText>
    )
  },
  // Here the score follows the subtitle, and the title stands alone above it.
  pilo(score) {
    const { title, subtitle } = surveyTexts.pilo.question
    const { sm, xl } = BrandManager.font.size
    return (
      <View style={{ width: '90%', gap: 6 }}>
        <ScalableText numberOfLines={2} style={[question, bold, { fontSize: xl }]}>
          {title}
        </ScalableText>
        <ScalableText style={[question, { fontSize: sm }]}>{`${subtitle} ${score}`}</ScalableText>
      </View>
    )
  },
}

/**
 * ovra and vrun have no button, which leaves the send key of the keyboard as the way to answer.
 */
const buttons: Record<BrandKey, (survey: Survey) => ReactElement | null> = {
  ovra: () => null,
  teka: ({ suggestion, sendSuggestion }) => (
    <NpsArrowButton text="Enviar" disabled={!suggestion} onPress={sendSuggestion} />
  ),
  // Unlike teka's button this one stays enabled while nothing is written. The survey test expects
  // such a press to record nothing.
  pilo: ({ sendSuggestion }) => <NpsConfirmButton text="ENVIAR" onPress={sendSuggestion} />,
  vrun: () => null,
}

const question: TextStyle = { color: 'black', textAlign: 'center' }
const bold: TextStyle = { fontWeight: 'bold' }
