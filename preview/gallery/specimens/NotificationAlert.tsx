/*
 * Opens a question with two answers from a button. The alert is given no other way to close than
 * its buttons, and both only set `visible` back to false, so no coupon changes here.
 */
import { useState } from 'react'
import { Button, NotificationAlert } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

function Question() {
  const [visible, setVisible] = useState(false)
  const close = () => setVisible(false)
  return (
    <>
      <Button value="Trocar cupom" onPress={() => setVisible(true)} />
      <NotificationAlert
        visible={visible}
        title="Trocar cupom?"
        body="O cupom que já está na sacola será substituído."
        buttons={[
          { text: 'Cancelar', onPress: close },
          { text: 'Trocar', onPress: close },
        ]}
      />
    </>
  )
}

export const specimens: Specimens = { 'opens when pressed': <Question /> }
