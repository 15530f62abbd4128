import { Component, type ErrorInfo, type ReactNode } from 'react'
import { logFailure } from './logFailure'

/**
 * Keeps a part that breaks from taking what stands around it down: the log and the crash reports say which it was.
 * In its place it draws nothing, or what `fallback` makes; that can have the part drawn anew.
 */
export class BlockBoundary extends Component<BlockBoundaryProps, { failure?: Failure }> {
  override state: { failure?: Failure } = {}

  static getDerivedStateFromError = (error: unknown) => ({ failure: { error } })

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    this.setState({ failure: { error, componentStack } })
    logFailure(`${this.props.name} error - `, error)
    globalThis.bugsnag?.notify(error)
  }

  retry = () => this.setState({ failure: undefined })

  override render() {
    const { children, fallback } = this.props
    const { failure } = this.state
    return failure ? (fallback?.(this.retry, failure) ?? null) : children
  }
}
type Failure = { error: unknown; componentStack?: string | null }
export type BlockFallback = (retry: () => void, failure: Failure) => ReactNode
type BlockBoundaryProps = { name: string; children: ReactNode; fallback?: BlockFallback }
