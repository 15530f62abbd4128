import { Button, Checkbox, Hint, Label, TextField, View } from '../../design_kit'
import { usePageState } from '../store/usePageState'
import { QuestionTerms } from './QuestionTerms'
import type { QuestionDraft } from './useQuestionDraft'

/** The form for a question. It can be sent only with the terms accepted. */
export function QuestionForm({ productId, draft }: { productId: string; draft: QuestionDraft }) {
  const hasFailed = usePageState(({ questionForm }) => Boolean(questionForm.error))
  const { question, setQuestion, terms, toggleTerms, isBusy, send } = draft
  const isMissed = terms === 'missed'
  return (
    <View style={{ gap: 15 }}>
      <Label spacing={null}>tá com alguma dúvida sobre o produto?</Label>
      <TextField
        value={question}
        multiline
        numberOfLines={1}
        maxLength={150}
        showMaxLength
        placeholder="Digite sua pergunta aqui"
        onChangeText={setQuestion}
        variant={hasFailed ? 'error' : 'default'}
        hint={hasFailed ? 'Ops, algo deu errado! Aguarde um instante e tente novamente' : undefined}
      />
      <View>
        <View inline>
          <Checkbox
            label="Aceito os"
            accessibilityLabel="Aceito os termos e condições"
            checked={terms === 'accepted'}
            onChange={toggleTerms}
            variant={isMissed ? 'error' : 'default'}
          />
          <QuestionTerms productId={productId} />
        </View>
        {isMissed && <Hint variant="error">Este campo é obrigatório</Hint>}
      </View>
      <Button
        variant="primary"
        fullWidth
        value="Enviar"
        disabled={!question}
        loading={isBusy}
        onPress={send}
      />
    </View>
  )
}
