import {Component, type ReactNode} from 'react'
import {log} from '../../platform/log'
import {Crashlytics} from '../../utils/Crashlytics'

type ErrorBoundaryProps = {
  /** Names the place in the crash log. */
  name: string
  /** Shown in place of the children; `retry` mounts them anew. */
  fallback?: (retry: () => void) => ReactNode
  /** The children get another try when this changes. */
  resetKey?: unknown
  children: ReactNode
}

type ErrorBoundaryState = {hasFailed: boolean; resetKey?: unknown}

/** Catches what its children throw while rendering or in an effect, and reports it. */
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
