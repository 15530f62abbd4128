/*
 * Shows a title and a button that opens the question form on a screen of its own.
 */
import { useState } from 'react'
import { Button, Navigation, Title, View } from '../../../design_kit'
import { QuestionForm } from './QuestionForm'

const title = 'dúvidas sobre o produto'

/** The way to ask something about a product. */
export function QuestionAskForm({ productId }: { productId: string }) {
  const [isOpen, setOpen] = useState(false)
  // Shared by the screen's own way out and by the form once a question is sent.
  const close = () => setOpen(false)
  return (
    <View style={{ gap: 10 }}>
      <Title size="sm" spacing={null}>
        {title}
      </Title>
      <Button value="Escrever pergunta" onPress={() => setOpen(true)} />
      <Navigation title={title} visible={isOpen} onHide={close}>
        <QuestionForm productId={productId} onSent={close} />
      </Navigation>
    </View>
  )
}
