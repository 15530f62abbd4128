/*
 * Shows three pictures in a viewer of limited height, with a counter on top.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { PictureViewer, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * The origin is put in front to make the addresses absolute.
 */
const pictures = ['tv/30343b', 'phone/3d7be0', 'sofa/8a5a3b'].map(
  (shape) => `${location.origin}/pictures/${shape}.svg`,
)

/**
 * The index lives here and returns through `onIndexChange`, which keeps the counter in step.
 * Closing goes back to the first picture, as the viewer stays mounted.
 */
function Viewer() {
  const [index, setIndex] = useState(0)
  return (
    <View style={{ height: 360 }}>
      <PictureViewer pictures={pictures} index={index} onIndexChange={setIndex} onClose={() => setIndex(0)}>
        <Text textAlign="center" style={{ position: 'absolute', top: 12, alignSelf: 'center' }}>
          {index + 1}/{pictures.length}
        </Text>
      </PictureViewer>
    </View>
  )
}

export const specimens: Specimens = {
  'dragged to the side for the next, zoomed by two fingers or a double tap': <Viewer />,
}
