import { Component, type PropsWithChildren } from 'react'

/** Makes a frame for the whole app that shows nothing once something in it cannot be drawn. */
export const guardDrawing = (onError: (error: unknown) => void) =>
  class DrawingGuard extends Component<PropsWithChildren, { hasFailed: boolean }> {
    state = { hasFailed: false }

    static getDerivedStateFromError() {
      return { hasFailed: true }
    }

    componentDidCatch(error: unknown) {
      onError(error)
    }

    render() {
      return this.state.hasFailed ? null : this.props.children
    }
  }
