/*
 * Shows the two thumbs sharing one vote, and a thumb without a count.
 */
import { useState } from 'react'
import { Like, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'press to vote': <Votes />,
  'without a count': <Like />,
}

function Votes() {
  // One string for both thumbs, so they can't be active together. Moving from up to down turns 13
  // and 0 into 12 and 1.
  const [vote, setVote] = useState('up')
  return (
    <View inline style={{ gap: 24 }}>
      <Like active={vote === 'up'} quantity={vote === 'up' ? 13 : 12} onPress={() => setVote('up')} />
      <Like
        dislike
        active={vote === 'down'}
        quantity={vote === 'down' ? 1 : 0}
        onPress={() => setVote('down')}
      />
    </View>
  )
}
