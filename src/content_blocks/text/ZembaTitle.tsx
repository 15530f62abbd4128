import type { ReactNode } from 'react'
import type { TextStyle } from 'react-native'
import { Text } from '../../brand_views'
import type { PublishedItem } from '../../content_engine'
import { BrandManager, type BrandKey } from '../../core/brand'

/** The heading of a block: the published title, even an empty one, before the text that a block hands in. */
export function ZembaTitle({ componentData = {}, theme, children }: ZembaTitleProps) {
  const title = componentData.contentTitle === undefined ? children : String(componentData.contentTitle ?? '')
  if (!title) return null
  return (
    <Text
      accessibilityRole="header"
      style={[looks[BrandManager.brand], theme === 'black' && { color: 'white' }]}
    >
      {title}
    </Text>
  )
}
type ZembaTitleProps = {
  componentData?: PublishedItem
  /** "black" on dark pages. */
  theme?: string
  children?: ReactNode
}

const large: TextStyle = { margin: 12, fontSize: 22, fontWeight: 'bold', color: 'black' }
const small: TextStyle = { margin: 12, fontSize: 16, fontWeight: 'bold', color: '#666' }
const looks: Record<BrandKey, TextStyle> = { ovra: large, teka: small, pilo: small, vrun: small }
