/*
 * Shows an invitation and, in a modal, the series that it leads to. The text of callToAction
 * doubles as the identity of the series: it is what gets stored at the end and what is compared
 * with the stored value to hide the invitation.
 */
import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { textsOf, type BlockProps } from '../../content_engine'
import { orElse } from '../../core/failures'
import { Button, Modal, Text } from '../../design_kit'
import { PollSeries } from './PollSeries'
import { readQuestion } from './readQuestion'
import { useFinishedPoll } from './useFinishedPoll'

/** Invites to a series of questions, until the customer has finished it. */
export function PollWrapper({ componentData, margins, ...page }: BlockProps) {
  const { callToAction = '', header, buttonText, ...end } = textsOf(componentData)
  // Children without a question are dropped here, so PollSeries counts its places among real
  // questions alone.
  const questions = (componentData?.children ?? []).filter(readQuestion)
  const { finished, finish } = useFinishedPoll(page.configs?.screen_id)
  const [isOpen, setOpen] = useState(false)
  // Nothing is drawn until the stored value is known, or a finished series would show its
  // invitation for a moment.
  if (!questions.length || finished === undefined) return null

  const close = () => setOpen(false)
  const leave = () =>
    orElse('didAnswered error', undefined, async () => {
      // Storing comes first: if it fails, close is not reached, and the series stays open with the
      // invitation still behind it.
      await finish(callToAction)
      close()
    })
  // The modal stands outside the condition, because finish hides the invitation before close has
  // run.
  return (
    <>
      {finished !== callToAction && (
        <View style={[box, { marginHorizontal: margins?.horizontal, marginBottom: margins?.bottom }]}>
          <Text accessibilityRole="header" size="xl" color="dark" strong>
            {header}
          </Text>
          <Text strong>{callToAction}</Text>
          <Button variant="primary" value={buttonText} onPress={() => setOpen(true)} />
        </View>
      )}
      <Modal navigation title={header} visible={isOpen} onHide={close} scroll={false} spacing={null}>
        <PollSeries {...page} questions={questions} end={end} onFinish={leave} />
      </Modal>
    </>
  )
}

const box: ViewStyle = { paddingHorizontal: 20, paddingVertical: 16, gap: 12, backgroundColor: 'white' }
