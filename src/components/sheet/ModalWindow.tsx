import {use, useEffect, useEffectEvent, useRef, useState} from 'react'
import {Modal, type ModalProps} from 'react-native'
import {createModalQueue, enterUpperModal, ModalGround, tellsOfDismissal} from './modalQueue'
import {sheetTiming} from './sheetTiming'

type ModalWindowProps = ModalProps & {
  /** A sheet slides out before its window goes. */
  isSheet?: boolean
}

type Stage = 'away' | 'shown' | 'emptied' | 'dismissed'

/**
 * A transparent `Modal` that takes its turn: modals side by side show one after another, and one that holds others
 * goes after them. iOS refuses to present a modal while it dismisses another, and two that go at once leave a window
 * that takes every touch.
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
  const [above] = useState(createModalQueue)
  const [stage, setStage] = useState<Stage>('away')
  const isPresented = useRef(false)
  const [isSentAway, setIsSentAway] = useState(false)
  if (isSentAway && !visible) setIsSentAway(false)
  const slides = isSheet && !isSentAway
  const isOpen = visible && !ground.isClosing && !isSentAway
  const isInvolved = isOpen || stage !== 'away'

  useEffect(() => {
    if (!isInvolved) return
    const leaveSlot = slot?.join(() => undefined)
    const leaveUpper = enterUpperModal(queue, () => setIsSentAway(true))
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
      stopWaiting = above.whenEmpty(() => goOn())
    }
    const time = isOpen && stage === 'emptied' ? 0 : getDuration(stage, slides)
    const timer = time ? setTimeout(end, time) : end()
    return () => {
      if (timer) clearTimeout(timer)
      stopWaiting?.()
    }
  }, [isOpen, slides, stage, above])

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
      <ModalGround value={{queue: above, isClosing: !isOpen, isAwaited: !isOpen}}>
        {stage !== 'emptied' && children}
      </ModalGround>
    </Modal>
  )
}

/** How long a modal that has been closed stays in a stage. */
const getDuration = (stage: Stage, slides: boolean) => {
  if (stage === 'dismissed') return sheetTiming.dismissal
  if (stage === 'emptied') return sheetTiming.secondTap
  return slides ? sheetTiming.closing : 0
}
