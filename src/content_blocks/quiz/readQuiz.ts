import { textsOf, type PublishedItem } from '../../content_engine'
import { BrandManager } from '../../core/brand'

/** What the cards of a published quiz show. A child that is no question has no answer to go on with, and is left out. */
export function readQuiz(component: PublishedItem | undefined) {
  const { primary } = BrandManager.colors
  const { _id: id = '', ...texts } = textsOf(component)
  const start: QuizFace = {
    picture: texts.backgroundStart,
    title: texts.quizTitle,
    description: texts.descriptionStart,
    textColor: texts.textStartColor || '#fff',
    button: texts.buttonStartText,
    buttonTextColor: texts.buttonStartTextColor || '#fff',
    buttonColor: texts.buttonStartColor || primary,
  }
  const won: QuizFace = {
    picture: texts.backgroundFinalSucess,
    title: texts.titleFinalSucess,
    description: texts.descriptionFinalSucess,
    textColor: texts.textColorFinal || '#fff',
    button: texts.buttonTextFinalSucess,
    buttonTextColor: texts.buttonTextColorFinalSucess || '#fff',
    buttonColor: texts.buttonColorFinalSucess || primary,
  }
  const lost: QuizFace = {
    picture: texts.backgroundFinalFail,
    title: texts.titleFinalFail,
    description: texts.descriptionFinalFail,
    textColor: texts.textColorFinal || '#fff',
    button: texts.buttonTextRestart,
    buttonTextColor: texts.buttonTextColorRestart || '#fff',
    buttonColor: texts.buttonColorRestart || primary,
  }
  return {
    id,
    start,
    questions: (component?.children ?? []).flatMap((child) =>
      child?.type === 'quiz-question' ? readQuestion(child) : [],
    ),
    won: { ...won, shared: texts.shareLinkFinalSucess, link: texts.buttonLinkFinalSucess },
    lost: { ...lost, shared: texts.shareLinkFinalFail },
  }
}
export type PublishedQuiz = ReturnType<typeof readQuiz>

/** What the first card and the last one have in common. */
export type QuizFace = {
  picture?: string
  title?: string
  description?: string
  textColor: string
  button?: string
  buttonTextColor: string
  buttonColor?: string
}

function readQuestion(published: PublishedItem) {
  const texts = textsOf(published)
  return {
    id: texts._id,
    question: texts.question ?? '',
    answers: [texts.answerOne, texts.answerTwo, texts.answerThree, texts.answerFour].map(
      (text) => text ?? '',
    ),
    /** The place of the right answer; none where editors named none of the four. */
    right: [0, 1, 2, 3].find((place) => place + 1 === Number(texts.correctAnswer)),
    color: texts.backgroundColor || BrandManager.colors.secondary,
    headColor: texts.questionBackgroundColor,
    textColor: texts.questionTextColor || '#fff',
    barColor: texts.progressBarColor || BrandManager.colors.primary,
  }
}
export type QuizQuestion = ReturnType<typeof readQuestion>
