/*
 * A picture viewer with a row of dots over its lower edge. One index drives both: the viewer hands
 * a new position to setIndex, and the dots are drawn again from it.
 */
import { useState } from 'react'
import { useWindowDimensions, View, type ViewStyle } from 'react-native'
import { PictureViewer } from '../../design_kit'
import { osName } from '../../platform/os'

/** The product's pictures, one at a time. */
export function ImagesSwiper({ images }: { images: string[] }) {
  const { width } = useWindowDimensions()
  const [index, setIndex] = useState(0)
  // Stays below the hooks, which must run in the same order whether or not there are pictures.
  if (!images.length) return null
  // On iOS a window 390 wide gives a height of 390 / 1.3 = 300.
  return (
    <View
      style={{ height: width / (osName === 'ios' ? 1.3 : 1.4), paddingBottom: 24, backgroundColor: 'white' }}
    >
      <PictureViewer pictures={images} index={index} onIndexChange={setIndex} />
      <View style={dots}>
        {images.map((image, position) => {
          const side = position === index ? 10 : 8
          const backgroundColor = position === index ? '#999' : '#ddd'
          return (
            <View
              key={image}
              style={{ width: side, height: side, borderRadius: side / 2, backgroundColor }}
            />
          )
        })}
      </View>
    </View>
  )
}

const dots: ViewStyle = {
  position: 'absolute',
  bottom: 8,
  alignSelf: 'center',
  flexDirection: 'row',
  alignItems: 'center',
  gap: 6,
}
