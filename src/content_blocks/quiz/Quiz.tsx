import { View } from 'react-native'
import { FadeIn } from '../../brand_views'
import { Pager, type BlockProps } from '../../content_engine'
import { orElse } from '../../core/failures'
import { useOpener } from '../../core/links'
import { screenWidth } from '../../platform/screenSize'
import { shareText } from '../../platform/share'
import { scoreOf, stateOf } from './play'
import { QuestionCard } from './QuestionCard'
import { QuizCard } from './QuizCard'
import { quizEvents } from './quizEvents'
import { readQuiz } from './readQuiz'
import { useRun } from './useRun'

/** A quiz, card by card: a start, its questions, and at the end a prize or another try. */
export function Quiz({ componentData, width = screenWidth() }: BlockProps) {
  const quiz = readQuiz(componentData)
  const { id, start, questions, won, lost } = quiz
  const { run, ...turn } = useRun(quiz)
  const open = useOpener()
  const score = scoreOf(run, questions)
  const share = (text?: string) => () => {
    quizEvents.shared(id)
    return orElse('Quiz share error', undefined, () => shareText(text ?? '', { title: 'Compartilhar' }))
  }
  const last =
    score === questions.length ? (
      <QuizCard
        face={won}
        onPress={() => won.link && open({ deeplink: won.link })}
        onShare={share(won.shared)}
      />
    ) : (
      <QuizCard
        face={lost}
        result={`Você acertou ${score} ${score === 1 ? 'pergunta' : 'perguntas'}!`}
        onPress={turn.restart}
        onShare={share(lost.shared)}
      />
    )
  const pages = [
    <QuizCard key="start" face={start} onPress={turn.start} />,
    ...questions.map((question, place) => (
      <QuestionCard
        key={question.id ?? place}
        question={question}
        place={place}
        count={questions.length}
        state={stateOf(run, place)}
        chosen={run.answers[place]}
        onAnswer={turn.answer}
      />
    )),
    last,
  ]
  return (
    <FadeIn visible delay={500} duration={500} growsFrom={0.3} style={{ marginVertical: 12 }}>
      <Pager
        pages={pages}
        index={run.page}
        pageWidth={width}
        renderPage={(page) => (
          <View style={{ flexGrow: 1, marginHorizontal: 6, minHeight: (width - 12) / 1.12 }}>{page}</View>
        )}
      />
    </FadeIn>
  )
}
