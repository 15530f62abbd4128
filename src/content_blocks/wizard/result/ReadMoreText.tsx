/*
 * Shows text cut to `numberOfLines`, five unless told otherwise, with a link below that lifts the
 * limit. Opening is one-way: the link goes, and the text stays open until the component is mounted
 * anew.
 */
import { useState, type ReactNode } from 'react'
import { View, type TextStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'

/** A text cut to a few lines, until one asks for the rest. */
export function ReadMoreText({ numberOfLines = 5, children }: ReadMoreTextProps) {
  const [isOpen, setOpen] = useState(false)
  // Made on drawing, because the colour depends on the brand.
  const link: TextStyle = { color: BrandManager.colors.primary, fontWeight: 'bold' }
  return (
    <View>
      <Text numberOfLines={isOpen ? undefined : numberOfLines} style={{ color: 'black', lineHeight: 20 }}>
        {children}
      </Text>
      {!isOpen && (
        <Touchable onPress={() => setOpen(true)} style={{ alignSelf: 'flex-start', paddingVertical: 8 }}>
          <Text style={link}>leia mais</Text>
        </Touchable>
      )}
    </View>
  )
}
type ReadMoreTextProps = { numberOfLines?: number; children: ReactNode }
