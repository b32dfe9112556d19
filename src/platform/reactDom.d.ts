// Remove when the project has @types/react-dom.
declare module 'react-dom' {
  import type {ReactNode, ReactPortal} from 'react'

  // A container that may be null, as from getElementById, must be checked first: the type takes
  // only an Element.
  export const createPortal: (children: ReactNode, container: Element) => ReactPortal
}

declare module 'react-dom/client' {
  import type {ReactNode} from 'react'

  export const createRoot: (container: Element) => {render: (node: ReactNode) => void; unmount: () => void}
}
