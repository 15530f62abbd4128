/*
 * Plays the swipe game with the books of the sample catalogue. They are turned into cards once,
 * when the module loads; `Game` then keeps whether the game has been opened and which book is on
 * top, and each decision moves that place on by one.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { pictureOf } from '../../../backends/catalogue/cells'
import { bookOf } from '../../../backends/catalogue/books'
import { money } from '../../../backends/catalogue/money'
import { products } from '../../../backends/catalogue/products'
import { descriptionPage } from '../../../backends/descriptions/descriptionPage'
import { Button } from '../../../src/design_kit'
import { GuidedTinderSwiper } from '../../../src/explore'
import { showToast } from '../../../src/platform/toast'
import type { Specimens } from '../specimen'

/**
 * Keeps the products for whose line `bookOf` finds something. Prices are formatted from cents, and
 * pictures are given the origin of the page.
 */
const books = products
  .filter(({ line }) => bookOf(line))
  .map((book) => ({
    prodId: book.id,
    name: book.name,
    price: money(book.cents),
    image: pictureOf(book, location.origin),
    numReviews: book.reviews,
    description: descriptionPage(book),
  }))

/** The first page of the tutorial covers the gallery, so it waits for a press. */
function Game() {
  const [isOpen, setIsOpen] = useState(false)
  const [offset, setOffset] = useState(0)
  if (!isOpen) return <Button value="Jogar com livros" onPress={() => setIsOpen(true)} />
  return (
    <View style={{ height: 560, backgroundColor: '#EBEEF0' }}>
      <GuidedTinderSwiper
        data={books}
        offset={offset}
        sitePage="livros"
        canLoadSwipeOnboarding
        explained={[]}
        onExplained={() => undefined}
        onDecide={async () => {
          // Starts over after the last book: with 3 books, offset 2 leads to (2 + 1) % 3 = 0.
          setOffset((offset + 1) % books.length)
          return true
        }}
        onShare={({ name }) => showToast(`Compartilhar: ${name}`)}
        onAddToCart={({ name }) => showToast(`No carrinho: ${name}`)}
      />
    </View>
  )
}

export const specimens: Specimens = {
  'the swipe game with books: its tutorial, what a like does, and the synopsis in the corner': <Game />,
}
