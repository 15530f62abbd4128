import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import type { BrandKey } from '../../core/brand'
import { Link, Text, useTheme, View } from '../../design_kit'
import { useConfiguration } from '../store/pageHooks'

/** Shown in place of screens that crashed, with text and layout by brand. */
export function PageFailure({ onRetry }: { onRetry: () => void }) {
  const { brandNick, errorBoundary } = useConfiguration()
  const { brand, color } = useTheme()
  const retry = (
    <Link size="sm" onPress={onRetry} style={{ color: color.primary[brand] }}>
      {errorBoundary.btnText}
    </Link>
  )
  return (
    <View style={centred}>
      <Text strong size="lg" spacingBottom="sm" textAlign="center">
        {errorBoundary.description}
      </Text>
      {layouts[brandNick](errorBoundary.description2, retry)}
    </View>
  )
}

type Layout = (promise: string, retry: ReactNode) => ReactNode
const apart =
  (look: { strong?: boolean; size: 'sm' | 'lg' }): Layout =>
  (promise, retry) => (
    <>
      <Text {...look} spacingBottom="sm" textAlign="center">
        {promise}
      </Text>
      {retry}
    </>
  )
const layouts: Record<BrandKey, Layout> = {
  teka: apart({ size: 'sm' }),
  ovra: apart({ size: 'lg', strong: true }),
  pilo: (promise, retry) => (
    <Text size="sm" textAlign="center">
      {promise}
      {retry}
    </Text>
  ),
  vrun: (_promise, retry) => retry,
}

const centred: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 }
