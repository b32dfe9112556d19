// Runs in the page before the app's code. Measuring from outside would include Playwright's delays.
{
  const nextFrame = () => new Promise(requestAnimationFrame)
  // High priority, otherwise the time of the page's queued tasks would count, although the frame is painted.
  const afterPaint = () => scheduler.postTask(() => undefined, {priority: 'user-blocking'})

  const isInView = element => {
    const {top, bottom} = element.getBoundingClientRect()
    return (
      bottom > top && bottom > 0 && top < innerHeight && getComputedStyle(element).visibility === 'visible'
    )
  }

  const whenShown = async selector => {
    const end = performance.now() + 40_000
    do {
      if (performance.now() > end) throw new Error(`Never shown: ${selector}`)
      await nextFrame()
    } while (![...document.querySelectorAll(selector)].some(isInView))
    await afterPaint()
    return performance.now()
  }

  let tappedAt = 0
  addEventListener('pointerup', ({timeStamp}) => (tappedAt = timeStamp), true)

  // React reports each commit to this hook of its developer tools, even in a release build.
  const componentTags = [0, 1, 11, 14, 15]
  const performedWork = 1
  // Each component counts once, because the number of an animation's frames depends on the machine.
  let rendered
  const noteRenders = fiber => {
    const isRendered = fiber.alternate && componentTags.includes(fiber.tag) && fiber.flags & performedWork
    if (isRendered && !rendered.has(fiber.alternate)) rendered.add(fiber)
    if (fiber.child === fiber.alternate?.child) return
    for (let child = fiber.child; child; child = child.sibling) noteRenders(child)
  }
  let committedAt = 0
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, root) => {
      committedAt = performance.now()
      if (rendered) noteRenders(root.current)
    },
  }

  performance.setResourceTimingBufferSize(5000)
  const firstScreen = window.firstScreen && whenShown(window.firstScreen)

  window.probe = {
    async start() {
      const ms = await firstScreen
      const bytes = performance
        .getEntriesByType('resource')
        .filter(({name, responseEnd}) => name.endsWith('.js') && responseEnd <= ms)
        .reduce((sum, {encodedBodySize}) => sum + encodedBodySize, 0)
      return {ms, kB: bytes / 1000}
    },

    /** Whether one of them could be tapped. A loader may cover the screen. */
    isShown: selector =>
      [...document.querySelectorAll(selector)].filter(isInView).some(element => {
        const {left, top, width, bottom} = element.getBoundingClientRect()
        const middle = (Math.max(top, 0) + Math.min(bottom, innerHeight)) / 2
        const met = document.elementFromPoint(left + width / 2, middle)
        return met !== null && (element.contains(met) || met.contains(element))
      }),

    sinceTap: async selector => (await whenShown(selector)) - tappedAt,

    /** Waits until nothing has been rendered for a while, and counts the components rendered since the last call. */
    async settle() {
      const began = performance.now()
      while (performance.now() - Math.max(began, committedAt) < 600 && performance.now() - began < 5000) {
        await new Promise(resolve => setTimeout(resolve, 50))
      }
      const count = rendered?.size ?? 0
      rendered = new Set()
      return count
    },

    /** Scrolls with the elapsed time, as a finger does, without waiting for slow frames. */
    async fling({list: listSelector, tile, pointsPerSecond}) {
      const list = [...document.querySelectorAll(listSelector)].findLast(isInView)
      const edge = list.getBoundingClientRect().bottom
      const seen = {frames: 0, blankFrames: 0, tiles: 0}
      const began = performance.now()
      // Stops before the footer, which has no tiles and would count as blank.
      while (list.scrollTop + 3 * list.clientHeight < list.scrollHeight) {
        await nextFrame()
        list.scrollTop = ((performance.now() - began) * pointsPerSecond) / 1000
        const bottoms = [...list.querySelectorAll(tile)].map(one => one.getBoundingClientRect().bottom)
        const isNearEnd = list.scrollTop + 2 * list.clientHeight > list.scrollHeight
        seen.frames += 1
        if (Math.max(...bottoms) < edge && !isNearEnd) seen.blankFrames += 1
        seen.tiles = Math.max(seen.tiles, bottoms.length)
      }
      return seen
    },
  }
}
