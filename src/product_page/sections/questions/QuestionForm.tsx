/*
 * Keeps the text and the acceptance of the terms locally, while the failure of a post is read from
 * the page state. Pressing the button first checks the acceptance, then hands the sending to
 * useAsCustomer, which also tells when the button is busy. The parent learns of success through
 * onSent.
 */
import { useState } from 'react'
import { Button, Checkbox, Hint, Label, Text, TextField, View } from '../../../design_kit'
import { readFingerprint } from '../../core/opinions/fingerprint'
import { postQuestion } from '../../store/actions/questions'
import { usePageDispatch, usePageState } from '../../store/usePageState'
import { useAsCustomer } from '../shared/useAsCustomer'
import { QuestionTerms } from './QuestionTerms'

/** Writes a question, and sends it once the terms are accepted. */
export function QuestionForm({ productId, onSent }: { productId: string; onSent: () => void }) {
  const dispatch = usePageDispatch()
  const failure = usePageState(({ questionForm }) => questionForm.error)
  const [questionSummary, setQuestion] = useState('')
  const [isAccepted, setAccepted] = useState(false)
  // Kept apart from isAccepted so that an unticked box is not marked as an error before the first
  // attempt to send.
  const [isRefused, setRefused] = useState(false)
  const { isBusy, act } = useAsCustomer('question')

  function send() {
    // Set on every attempt, so a mark from an earlier one goes away once the terms are accepted.
    setRefused(!isAccepted)
    if (!isAccepted) return
    void act(async () => {
      const fingerprint = await readFingerprint()
      // Only a truthy result calls onSent. Otherwise the form is not told to close, and the text
      // and the tick remain for another attempt.
      if (await dispatch(postQuestion({ questionSummary, fingerprint }))) onSent()
    })
  }
  return (
    <View style={{ gap: 15 }}>
      <Label spacing={null}>tá com alguma dúvida sobre o produto?</Label>
      <TextField
        multiline
        numberOfLines={1}
        maxLength={150}
        showMaxLength
        placeholder="Digite sua pergunta aqui"
        onChangeText={setQuestion}
        variant={failure ? 'error' : 'default'}
        hint={failure ? 'Ops, algo deu errado! Aguarde um instante e tente novamente' : undefined}
      />
      <View>
        <View inline>
          <Checkbox
            accessibilityLabel="Aceito os termos e condições"
            checked={isAccepted}
            onChange={() => {
              setAccepted(!isAccepted)
              // Touching the box takes the error away at once, whichever way it is toggled; the
              // next attempt checks again.
              setRefused(false)
            }}
            variant={isRefused ? 'error' : 'default'}
          />
          <Text size="xs">Aceito os </Text>
          <QuestionTerms productId={productId} />
        </View>
        {isRefused && <Hint variant="error">Este campo é obrigatório</Hint>}
      </View>
      <Button
        variant="primary"
        fullWidth
        value="Enviar"
        disabled={!questionSummary}
        loading={isBusy}
        onPress={send}
      />
    </View>
  )
}
