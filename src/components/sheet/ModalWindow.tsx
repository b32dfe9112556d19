import {use, useEffect, useEffectEvent, useRef, useState} from 'react'
import {Modal, type ModalProps} from 'react-native'
import {createModalQueue, enterUpperModal, ModalGround, tellsOfDismissal} from './modalQueue'
import {sheetTiming} from './sheetTiming'

type ModalWindowProps = ModalProps & {
  /** Keeps the modal mounted until the sheet has slid out. */
  isSheet?: boolean
}

/**
 * "emptied": closed, but the window stays to catch the second tap of a double tap. "dismissed": `visible` is false, and
 * iOS has not called `onDismiss` yet.
 */
type Stage = 'away' | 'shown' | 'emptied' | 'dismissed'

/**
 * A transparent `Modal` that waits for its turn: modals beside each other are shown one after another, and a modal
 * closes only after those inside it. iOS doesn't present a modal while it dismisses another, and two that are dismissed
 * at once leave an invisible window that blocks all touches.
 */
export function ModalWindow({
  visible = true,
  isSheet = false,
  onRequestClose,
  children,
  ...props
}: ModalWindowProps) {
  const ground = use(ModalGround)
  const {queue, slot} = ground
  const [innerQueue] = useState(createModalQueue)
  const [stage, setStage] = useState<Stage>('away')
  const isPresented = useRef(false)
  const [isForcedClosed, setIsForcedClosed] = useState(false)
  if (isForcedClosed && !visible) setIsForcedClosed(false)
  const slides = isSheet && !isForcedClosed
  const isOpen = visible && !ground.isClosing && !isForcedClosed
  const isInvolved = isOpen || stage !== 'away'

  useEffect(() => {
    if (!isInvolved) return
    const leaveSlot = slot?.join(() => undefined)
    const leaveUpper = enterUpperModal(queue, () => setIsForcedClosed(true))
    const leave = queue.join(() => {
      isPresented.current = true
      setStage('shown')
    })
    return () => {
      leave(!isPresented.current)
      leaveSlot?.(true)
      leaveUpper?.()
    }
  }, [isInvolved, queue, slot])

  const settle = () => {
    isPresented.current = isOpen
    setStage(isOpen ? 'shown' : 'away')
  }
  const goOn = useEffectEvent(() => {
    const mayLinger = stage === 'shown' && slides && sheetTiming.secondTap > 0
    if (isOpen || stage === 'dismissed') settle()
    else if (mayLinger && !ground.isAwaited && !queue.isAwaited()) setStage('emptied')
    else if (tellsOfDismissal()) setStage('dismissed')
    else settle()
  })
  useEffect(() => {
    if (stage === 'away' || (isOpen && stage === 'shown')) return
    let stopWaiting: (() => void) | undefined
    const end = () => {
      stopWaiting = innerQueue.whenEmpty(() => goOn())
    }
    const time = isOpen && stage === 'emptied' ? 0 : getDuration(stage, slides)
    const timer = time ? setTimeout(end, time) : end()
    return () => {
      if (timer) clearTimeout(timer)
      stopWaiting?.()
    }
  }, [isOpen, slides, stage, innerQueue])

  if (stage === 'away') return null
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      {...props}
      visible={stage !== 'dismissed'}
      onRequestClose={event => isOpen && onRequestClose?.(event)}
      onDismiss={stage === 'dismissed' ? settle : undefined}
    >
      <ModalGround value={{queue: innerQueue, isClosing: !isOpen, isAwaited: !isOpen}}>
        {stage !== 'emptied' && children}
      </ModalGround>
    </Modal>
  )
}

/** How long a closed modal stays in the stage. */
const getDuration = (stage: Stage, slides: boolean) => {
  if (stage === 'dismissed') return sheetTiming.dismissal
  if (stage === 'emptied') return sheetTiming.secondTap
  return slides ? sheetTiming.closing : 0
}
