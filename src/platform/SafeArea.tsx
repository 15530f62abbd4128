import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context'
import { osName } from './os'

/**
 * Keeps its content clear of an iPhone's status bar and home indicator, unless the shell's own bars do so already.
 * Android keeps its screens clear itself.
 */
export function SafeArea({ top, bottom = top, children }: Edges & { children: ReactNode }) {
  if (osName !== 'ios') return children
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <SafeAreaView edges={['top']} style={[fill, { backgroundColor: top }]}>
        <SafeAreaView edges={['bottom']} style={[fill, { backgroundColor: bottom }]}>
          {children}
        </SafeAreaView>
      </SafeAreaView>
    </SafeAreaProvider>
  )
}
/**
 * The colour behind the status bar, whose text is dark or light to suit it, and that behind the home indicator where it
 * is another.
 */
export type Edges = { top?: string; bottom?: string }

const fill: ViewStyle = { flex: 1 }
