/*
 * Opens a page of stores over the screen from a button, once with the default swipe and once
 * without any. `Opener` holds the open state, and its title names both the button and the page.
 */
import { useState } from 'react'
import { Button, Navigation, Table, Text, type NavigationProps } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const stores = ['Centro', 'Jardim das Flores', 'Estação Norte', 'Beira-Mar']

export const specimens: Specimens = {
  'a page over the screen': <Opener title="Lojas perto de você" />,
  'without the swipe': <Opener title="Filtrar" swipeDirection={null} onSwipe={null} />,
}

/**
 * The null `onSwipe` of the second specimen passes through the spread untouched, while `visible`
 * and `onHide` are set after it and so stay under the control of this state.
 */
function Opener(props: NavigationProps) {
  const [visible, setVisible] = useState(false)
  return (
    <>
      <Button value={props.title} onPress={() => setVisible(true)} />
      <Navigation {...props} visible={visible} onHide={() => setVisible(false)}>
        <Table variant="striped">
          {stores.map((store) => (
            <Text key={store} size="sm">
              {store}
            </Text>
          ))}
        </Table>
      </Navigation>
    </>
  )
}
