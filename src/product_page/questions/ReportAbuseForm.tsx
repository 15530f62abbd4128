import { useState } from 'react'
import { Alert, BoxUI, Button, Text, TextField, Title, View } from '../../design_kit'
import { isRepeated } from '../requests/refusal'
import { useAsCustomer } from '../customer/useAsCustomer'
import { postFeedback } from '../opinions/postFeedback'
import { usePageState } from '../store/usePageState'
import { somethingWrong } from '../opinions/failureTexts'
import { AnswerText } from './AnswerText'
import { Signature } from './Signature'

type Writer = { readonly name?: string }
type ReportedAnswer = {
  readonly question?: {
    readonly question?: string
    readonly owner?: Writer
    readonly questionDate?: string
  }
  readonly answer?: {
    readonly _id?: string
    readonly answer?: string
    readonly owner?: Writer
    readonly answerDate?: string
  }
}

/** Shows the reported answer, and asks what is wrong with it. */
export function ReportAbuseForm({ question, answer }: ReportedAnswer) {
  const { lastFetched, error } = usePageState(({ feedbackForm }) => feedbackForm)
  const [responseText, setText] = useState('')
  const { isBusy, act } = useAsCustomer('reportAbuse')
  const report = {
    contentId: answer?._id ?? '',
    contentType: 'answer',
    feedbackType: 'inappropriate',
  } as const
  const send = () => void act(({ dispatch }) => dispatch(postFeedback({ ...report, responseText })))
  return (
    <View style={{ gap: 15 }}>
      <BoxUI variant="bordered" style={{ flexBasis: 'auto', gap: 10, borderRadius: 4 }}>
        <Text strong color="dark">
          {question?.question}
        </Text>
        <Signature owner={question?.owner} createdAt={question?.questionDate} />
        <AnswerText answer={answer?.answer} owner={answer?.owner} createdAt={answer?.answerDate} />
      </BoxUI>
      <Title size="sm" spacing={null}>
        Reportar Abuso
      </Title>
      {lastFetched ? (
        <Alert variant="success">Recebemos sua mensagem, obrigado pela ajuda!</Alert>
      ) : (
        <>
          <TextField
            multiline
            numberOfLines={1}
            minLength={50}
            showMinLength
            placeholder="Digite aqui"
            onChangeText={setText}
          />
          {error && <Alert variant="error">{isRepeated(error) ? 'Abuso reportado.' : somethingWrong}</Alert>}
          <Button
            variant="primary"
            fullWidth
            value="Enviar"
            disabled={!responseText}
            loading={isBusy}
            onPress={send}
          />
        </>
      )}
    </View>
  )
}
