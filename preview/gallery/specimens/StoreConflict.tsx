/*
 * Shows the dialog that asks which products to keep when pick-up in a store conflicts with the
 * rest of the basket. The choice lives in Conflict, and the dialog reports back through its
 * handlers.
 */
import { useState } from 'react'
import { getLocale } from '../../../src/basket/texts/getLocale'
import { ConflictDialog } from '../../../src/basket/views/conflict/ConflictDialog'
import { InBasket } from '../InBasket'
import { coffee, phone } from '../sampleLines'
import type { Specimens } from '../specimen'

const pictured = ({ productName, image }: typeof phone) => ({ name: productName, image })

/**
 * The choice starts undefined, so nothing is marked. Continuing and closing both return it to
 * undefined, which leaves the dialog open and ready to try again.
 */
function Conflict() {
  const [chosen, setChosen] = useState<number>()
  const { title, keepPickUpInStore, otherProducts } = getLocale().pickUpInStoreConflict
  const choices = [
    {
      label: keepPickUpInStore,
      emphasis: 'Loja Paulista',
      address: 'Avenida Paulista, 2064 - Bela Vista, São Paulo',
      products: [pictured(phone)],
    },
    { label: otherProducts, products: [pictured(coffee)] },
  ]
  return (
    <ConflictDialog
      title={title}
      choices={choices}
      chosen={chosen}
      onChoose={setChosen}
      onContinue={() => setChosen(undefined)}
      onClose={() => setChosen(undefined)}
    />
  )
}

export const specimens: Specimens = {
  'two seconds after it opens': (
    <InBasket style={{ height: 480, paddingTop: 0 }}>
      <Conflict />
    </InBasket>
  ),
}
