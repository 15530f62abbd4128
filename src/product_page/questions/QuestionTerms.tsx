import { useState } from 'react'
import { Button, Link, Modal } from '../../design_kit'
import { PublicationSlot } from '../publications/PublicationSlot'

/** The link to the terms for published questions, and the dialog that shows them. */
export function QuestionTerms({ productId }: { productId: string }) {
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <Link size="xs" accessibilityHint="Leia aqui os termos e condições." onPress={() => setOpen(true)}>
        termos e condições
      </Link>
      <Modal aria-label="Termos e condições" visible={isOpen} onHide={close}>
        <PublicationSlot productId={productId} position="analise-classificacao" />
        <Button fullWidth value="Ok, entendi" onPress={close} />
      </Modal>
    </>
  )
}
