/*
 * Shows a text by storing it in a new object, so even the same text shown twice restarts the timer
 * that clears it.
 */
import {useEffect, useState} from 'react'
import {toastMessageDurationMs} from '@/utils/constants/display'

/** A banner's text, which disappears after a few seconds. */
export const useNotice = () => {
  const [notice, setNotice] = useState<{text: string}>()
  useEffect(() => {
    if (!notice) return
    const timer = setTimeout(() => setNotice(undefined), toastMessageDurationMs)
    return () => clearTimeout(timer)
  }, [notice])
  return {notice: notice?.text, showNotice: (text: string) => setNotice({text})}
}
