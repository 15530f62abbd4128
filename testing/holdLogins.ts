import { act } from '@testing-library/react-native'
import type { SimulatedShell } from '../preview/shell'

/** Holds back the answer to each login that a screen asks for, until the test gives it. */
export function holdLogins({ modules }: SimulatedShell) {
  const answers: (() => void)[] = []
  modules.Navigation!.requestLogin = () =>
    new Promise((resolve) => {
      answers.push(() => resolve({ logged: true }))
    })
  return {
    /** The logins that were asked for. */
    answers,
    answer: (place: number) => act(async () => answers[place]?.()),
  }
}
