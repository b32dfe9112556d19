import {Component, type ReactNode} from 'react'
import {log} from '@/platform/log'
import {Crashlytics} from '@/utils/Crashlytics'

type ErrorBoundaryProps = {
  /** Identifies the boundary in the crash log. */
  name: string
  /** Rendered instead of the children after an error; `retry` mounts them again. */
  fallback?: (retry: () => void) => ReactNode
  /** The children are mounted again when this changes. */
  resetKey?: unknown
  children: ReactNode
}

type ErrorBoundaryState = {hasFailed: boolean; resetKey?: unknown}

/** Catches errors that its children throw while rendering or in an effect, and reports them to the crash log. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  state: ErrorBoundaryState = {hasFailed: false, resetKey: this.props.resetKey}

  static getDerivedStateFromError = () => ({hasFailed: true})

  static getDerivedStateFromProps = ({resetKey}: ErrorBoundaryProps, state: ErrorBoundaryState) =>
    Object.is(resetKey, state.resetKey) ? null : {hasFailed: false, resetKey}

  componentDidCatch(error: unknown) {
    const line = `Rendering failed: ${this.props.name}`
    log(line, error)
    Crashlytics.addLog(line)
    Crashlytics.recordError(error)
  }

  retry = () => this.setState({hasFailed: false})

  render() {
    return this.state.hasFailed ? this.props.fallback?.(this.retry) : this.props.children
  }
}
