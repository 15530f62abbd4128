/*
 * Holds the answer to one published question and posts it together with the question's text.
 * readQuestion supplies what Poll draws, or nothing, and then nothing is drawn. Choices come back
 * through setAnswer, and onSubmit runs as soon as the post has been started.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { type BlockProps } from '../../content_engine'
import { VorlaService } from '../../core/api'
import { orElse } from '../../core/failures'
import { gate } from '../../core/timing'
import { screenWidth } from '../../platform/screenSize'
import { Poll } from './Poll'
import { readQuestion } from './readQuestion'

/** One question. Each press sends its answer to the event collector, without waiting for the outcome. */
export function PollContainer(props: PollContainerProps) {
  const { componentData, screenName, theme, margins, width = screenWidth(), onSubmit } = props
  const [answer, setAnswer] = useState('')
  // Made by the initializer, so redraws keep the same gate for as long as this poll is mounted.
  const [mayPass] = useState(() => gate())
  const poll = readQuestion(componentData)
  if (!poll) return null
  const { question } = poll
  function submit() {
    // A refused press ends here: it neither posts nor calls onSubmit.
    if (!mayPass()) return
    void orElse('postPollEvent error', undefined, () =>
      new VorlaService(screenName || 'hotsite').postPollEvent({ question, answer }),
    )
    onSubmit?.()
  }
  return (
    <View style={{ width: width - 15, alignSelf: 'center', marginBottom: margins?.bottom }}>
      <Poll poll={poll} answer={answer} theme={theme} onChangeAnswer={setAnswer} onSubmit={submit} />
    </View>
  )
}
type PollContainerProps = BlockProps & { onSubmit?: () => void }
