import type { ReactNode } from 'react'
import { ScrollView, Text, type ViewStyle } from 'react-native'
import { BlockBoundary, type BlockFallback } from '../../core/failures'
import type { ShellSettings } from '../config/shellSettings'
import { isEnabled } from '../config/isEnabled'
import { restart } from '../store/navigation'
import { usePageDispatch } from '../store/usePageState'
import { PageFailure } from './PageFailure'

/** Replaces crashed screens with a message, from which the customer can restart the page. */
export function ProductErrorBoundary({ configs, children }: ProductErrorBoundaryProps) {
  const dispatch = usePageDispatch()
  const wish = configs.feature?.showStackError
  const isTold = Boolean(wish) && isEnabled(wish)
  const renderFailure: BlockFallback = (retry, failure) => {
    if (isTold) return <FailureDetails {...failure} />
    const loadAgain = () => {
      dispatch(restart())
      retry()
    }
    return <PageFailure onRetry={loadAgain} />
  }
  return (
    <BlockBoundary name="ProductPage" fallback={renderFailure}>
      {children}
    </BlockBoundary>
  )
}
type ProductErrorBoundaryProps = { configs: ShellSettings; children: ReactNode }

/** The error's details, for developers. */
function FailureDetails({ error, componentStack }: { error: unknown; componentStack?: string | null }) {
  const { stack, message } = (error ?? {}) as Partial<Error>
  const line = '='.repeat(27)
  return (
    <ScrollView style={yellow}>
      <Text>errorStack: {stack}</Text>
      <Text>{line}</Text>
      <Text>errorMessage: {message}</Text>
      <Text>{line}</Text>
      <Text>errorcomponentStack: {componentStack}</Text>
      <Text>=============END============</Text>
    </ScrollView>
  )
}

const yellow: ViewStyle = { flex: 1, width: '100%', backgroundColor: 'yellow' }
