/*
 * Puts a button in front of each kind of modal, since a modal covers the screen and cannot stand
 * open among other specimens. `Opener` keeps the open state and hands its remaining props to
 * `Modal`, and `plans` gives two of the modals a long body.
 */
import { useState } from 'react'
import { Button, Modal, Text, View, type ModalProps } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * Splits 1299.90 into 1 to 12 parts: index 2 gives 433.30, written "433,30". The price doubles as
 * the key, which works only while no two parts round to the same text.
 */
const plans = Array.from({ length: 12 }, (_plan, index) => {
  const price = (1299.9 / (index + 1)).toFixed(2).replace('.', ',')
  return (
    <View key={price} inline style={{ justifyContent: 'space-between', paddingVertical: 12 }}>
      <Text size="sm">{index + 1}x sem juros</Text>
      <Text size="sm" color="dark" strong>
        R$ {price}
      </Text>
    </View>
  )
})

export const specimens: Specimens = {
  'sheet, page, box': (
    <View inline style={{ flexWrap: 'wrap', gap: 8 }}>
      <Opener name="Parcelas" title="Opções de parcelamento">
        {plans}
      </Opener>
      <Opener
        name="Página"
        title="Escolha o tamanho da geladeira para a sua cozinha"
        navigation
        background
        swipeDirection="right"
        rightOption={() => <Text color="white">Limpar</Text>}
      >
        {plans}
      </Opener>
      <Opener name="Aviso" title="Produto reservado" dialog="box">
        <View style={{ padding: 10, paddingTop: 0 }}>
          <Text size="sm">Guardamos este produto para você por 30 minutos.</Text>
        </View>
      </Opener>
      <Opener name="Sem rolagem" scroll={false} spacing={null} background>
        <Text size="sm">Conteúdo rente às bordas</Text>
      </Opener>
    </View>
  ),
}

/**
 * A function declaration, because `specimens` above uses it while the module loads. `visible` and
 * the two handlers come after the spread, so a specimen cannot override them.
 */
function Opener({ name, ...props }: ModalProps & { name: string }) {
  const [visible, setVisible] = useState(false)
  const hide = () => setVisible(false)
  return (
    <>
      <Button value={name} onPress={() => setVisible(true)} />
      <Modal {...props} visible={visible} onHide={hide} onSwipe={hide} />
    </>
  )
}
