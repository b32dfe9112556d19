const LONGEST_WAIT = 3000

/** Content waits for its ads, but not for a slow ad service: those that come too late are left out. */
export const unlessLate = <Ad>(ads: Promise<Ad[]>) =>
  new Promise<Ad[]>(resolve => {
    const timer = setTimeout(() => resolve([]), LONGEST_WAIT)
    ads.then(answer => {
      clearTimeout(timer)
      resolve(answer)
    })
  })
