/*
 * Draws a section's cover from its published texts: a title if there is one, then the picture,
 * which takes presses of its own when the cover has a link. The picture's load event sets the flag
 * that lets the pins mount over it, and the pins come from the cover's own children. A press on
 * the picture and one from a pin's dialog leave by the same onPress.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { textsOf, type BlockConfigs, type PublishedItem } from '../../../content_engine'
import { Col, Image, Title, Touchable } from '../../../design_kit'
import { ProductPins } from './ProductPins'

/** The picture that heads a published section, with products as pins on it. */
export function CoverWithPins({ children: cover, configs, department, onPress }: CoverWithPinsProps) {
  // Until the picture reports its load the pins aren't mounted, so their products aren't asked for
  // either.
  const [loaded, setLoaded] = useState(false)
  const {
    navigationTabsCoverTitle: title,
    navigationTabsCoverImage,
    imgCover,
    navigationTabsCoverImageText: label,
    navigationTabsCoverImageLink: link,
  } = textsOf(cover)
  const picture = (
    <Image src={navigationTabsCoverImage || imgCover} imageLabel={label} onLoad={() => setLoaded(true)} />
  )
  return (
    <Col verticalAlign="flex-start" spacing="sm">
      {title && <Title>{title}</Title>}
      <View>
        {link ? <Touchable onPress={() => onPress?.({ ...cover, link })}>{picture}</Touchable> : picture}
        {loaded && (
          <ProductPins
            pins={(cover.children ?? []).filter(Boolean)}
            configs={configs}
            department={department}
            onPress={onPress}
          />
        )}
      </View>
    </Col>
  )
}
export type CoverWithPinsProps = {
  /** The published cover. */
  children: PublishedItem
  configs?: BlockConfigs
  department?: string
  onPress?: (item: PublishedItem) => void
}
