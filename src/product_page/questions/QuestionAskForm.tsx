import { useState } from 'react'
import { Button, Navigation, Title, View } from '../../design_kit'
import { QuestionForm } from './QuestionForm'
import { useQuestionDraft } from './useQuestionDraft'

const title = 'dúvidas sobre o produto'

/** A button that opens the form for a question about the product. */
export function QuestionAskForm({ productId }: { productId: string }) {
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  const draft = useQuestionDraft(close)
  return (
    <View style={{ gap: 10 }}>
      <Title size="sm" spacing={null}>
        {title}
      </Title>
      <Button value="Escrever pergunta" loading={draft.isBusy} onPress={() => setOpen(true)} />
      <Navigation title={title} visible={isOpen} onHide={close}>
        <QuestionForm productId={productId} draft={draft} />
      </Navigation>
    </View>
  )
}
