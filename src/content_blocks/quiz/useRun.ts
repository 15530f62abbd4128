import { useEffect, useEffectEvent, useState } from 'react'
import { fresh, play, scoreOf, stateOf } from './play'
import { quizEvents } from './quizEvents'
import type { PublishedQuiz } from './readQuiz'

/** Plays a quiz: an answer is revealed a second after the tap, and two seconds later comes the next page. */
export function useRun({ id, questions }: PublishedQuiz) {
  const [run, setRun] = useState(fresh)
  const place = run.page - 1
  const state = stateOf(run, place)

  const reveal = useEffectEvent(() => {
    const question = questions[place]
    const chooseCorrectAnswer = question?.right !== undefined && question.right === run.answers[place]
    quizEvents.answered({ id: question?.id, questionNumber: run.page, chooseCorrectAnswer })
    setRun(play(run, 'reveal'))
  })
  const goOn = useEffectEvent(() => {
    if (run.page === questions.length)
      quizEvents.finished({ id, score: scoreOf(run, questions), totalQuestions: questions.length })
    setRun(play(run, 'goOn'))
  })
  useEffect(() => {
    if (state === 'open') return
    const timer = state === 'chosen' ? setTimeout(() => reveal(), 1000) : setTimeout(() => goOn(), 2000)
    return () => clearTimeout(timer)
  }, [state])

  return {
    run,
    start: () => {
      quizEvents.started(id)
      setRun(play(run, 'start'))
    },
    answer: (answer: number) => setRun(play(run, { answer })),
    restart: () => {
      quizEvents.restarted(id)
      setRun(play(run, 'restart'))
    },
  }
}
