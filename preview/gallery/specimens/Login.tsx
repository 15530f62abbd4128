/*
 * Opens the login from a button and writes the outcome beneath it: the customer's id, no login, or
 * a failure.
 */
import { useState } from 'react'
import { Button, Login, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = { 'asks the shell for the login': <Asking /> }

function Asking() {
  const [visible, setVisible] = useState(false)
  const [answer, setAnswer] = useState('')
  // Both outcomes pass through here, so the login is hidden again whichever way it ends and can be
  // asked for once more.
  function tell(text: string) {
    setAnswer(text)
    setVisible(false)
  }
  return (
    <>
      <Button value="Entrar" variant="primary" onPress={() => setVisible(true)} />
      <Text spacingTop="xxs">{answer}</Text>
      <Login
        visible={visible}
        resolve={({ id }) => tell(id ? `Cliente ${id}` : 'Sem login')}
        reject={() => tell('Falhou')}
      />
    </>
  )
}
