/*
 * Opens a panel from a button with either one line or thirty, to compare content that is short
 * with content that is long. `Opener` keeps the open state, and the panel closes through `onHide`
 * alone.
 */
import { useState } from 'react'
import { Button, PanResponder, Table, Text, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'short, long': (
    <View inline style={{ gap: 8 }}>
      <Opener name="Confirmar" lines={1} />
      <Opener name="Biografia" lines={30} />
    </View>
  ),
}

/**
 * Declared as a function so that `specimens`, evaluated earlier in the module, can already refer
 * to it.
 */
function Opener({ name, lines }: { name: string; lines: number }) {
  const [visible, setVisible] = useState(false)
  return (
    <>
      <Button value={name} onPress={() => setVisible(true)} />
      <PanResponder visible={visible} onHide={() => setVisible(false)}>
        <Table variant="striped">
          {Array.from({ length: lines }, (_line, index) => (
            <Text key={`${index + 1}`} size="sm">
              {index + 1}. Guardamos este produto para você por 30 minutos.
            </Text>
          ))}
        </Table>
      </PanResponder>
    </>
  )
}
