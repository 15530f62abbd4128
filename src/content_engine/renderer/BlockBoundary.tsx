import { Component, type ReactNode } from 'react'
import { logFailure } from '../../core/failures'

/** Keeps a block that breaks from taking its page down: it draws nothing, and the log says which it was. */
export class BlockBoundary extends Component<{ name: string; children: ReactNode }, { broken: boolean }> {
  override state = { broken: false }

  static getDerivedStateFromError = () => ({ broken: true })

  override componentDidCatch(error: unknown) {
    logFailure(`${this.props.name} error - `, error)
  }

  override render() {
    return this.state.broken ? null : this.props.children
  }
}
