import { useEffect, useEffectEvent } from 'react'
import { useWrittenState } from '../../core/loading'
import { fresh, play, scoreOf, stateOf, type Step } from './play'
import { quizEvents } from './quizEvents'
import type { PublishedQuiz } from './readQuiz'

/** Plays a quiz: an answer is revealed a second after the tap, and two seconds later comes the next page. */
export function useRun({ id, questions }: PublishedQuiz) {
  const [run, write, read] = useWrittenState(fresh)
  /** Whether the step fitted: of two presses in the same instant, the second doesn't. */
  function take(step: Step) {
    const before = read()
    write(play(before, step))
    return read() !== before
  }
  const place = run.page - 1
  const state = stateOf(run, place)

  const reveal = useEffectEvent(() => {
    const question = questions[place]
    const chooseCorrectAnswer = question?.right !== undefined && question.right === run.answers[place]
    quizEvents.answered({ id: question?.id, questionNumber: run.page, chooseCorrectAnswer })
    take('reveal')
  })
  const goOn = useEffectEvent(() => {
    if (run.page === questions.length)
      quizEvents.finished({ id, score: scoreOf(run, questions), totalQuestions: questions.length })
    take('goOn')
  })
  useEffect(() => {
    if (state === 'open') return
    const timer = state === 'chosen' ? setTimeout(() => reveal(), 1000) : setTimeout(() => goOn(), 2000)
    return () => clearTimeout(timer)
  }, [state])

  return {
    run,
    start: () => {
      if (take('start')) quizEvents.started(id)
    },
    answer: (answer: number) => void take({ answer }),
    restart: () => {
      if (take('restart')) quizEvents.restarted(id)
    },
  }
}
