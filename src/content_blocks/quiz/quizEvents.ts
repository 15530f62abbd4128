import { BrandManager } from '../../core/brand'
import { NativeBridge } from '../../core/shell'
import { brandPrefix, tracked } from '../../core/tracking'

function tell(name: string, data: Record<string, unknown>) {
  const action = `${brandPrefix(BrandManager.brand)}Quiz:${name}`
  NativeBridge.Analytics.trackADBAction(action, { action, ...data })
}

/** What customers do with a quiz, told to the shell. */
export const quizEvents = {
  started: tracked('trackQuizStarted ERROR: ', (id: string) => tell('Started', { id })),
  answered: tracked(
    'trackQuizAnswered ERROR: ',
    (answer: { chooseCorrectAnswer: boolean; id?: string; questionNumber: number }) =>
      tell('QuestionAnswered', answer),
  ),
  finished: tracked('trackFinish ERROR: ', (result: { score: number; id: string; totalQuestions: number }) =>
    tell('Finished', result),
  ),
  shared: tracked('trackQuizShared ERROR: ', (id: string) => tell('Shared', { id })),
  restarted: tracked('trackQuizRestart ERROR: ', (id: string) => tell('Restart', { id })),
}
