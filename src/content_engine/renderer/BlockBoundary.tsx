import { Component, type ReactNode } from 'react'
import { logFailure } from '../../core/failures'

/**
 * Keeps a part that breaks from taking what stands around it down: the log and the crash reports say which it was.
 * In its place it draws nothing, or what `fallback` makes; that can have the part drawn anew.
 */
export class BlockBoundary extends Component<BlockBoundaryProps, { broken: boolean }> {
  override state = { broken: false }

  static getDerivedStateFromError = () => ({ broken: true })

  override componentDidCatch(error: unknown) {
    logFailure(`${this.props.name} error - `, error)
    globalThis.bugsnag?.notify(error)
  }

  retry = () => this.setState({ broken: false })

  override render() {
    const { children, fallback } = this.props
    return this.state.broken ? (fallback?.(this.retry) ?? null) : children
  }
}
type BlockBoundaryProps = { name: string; children: ReactNode; fallback?: (retry: () => void) => ReactNode }
