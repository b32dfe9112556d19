const LONGEST_WAIT = 3000

/** Resolves with the ads, or with none if the ad service is slow, because the content waits for this. */
export const unlessLate = <Ad>(ads: Promise<Ad[]>) =>
  new Promise<Ad[]>(resolve => {
    const timer = setTimeout(() => resolve([]), LONGEST_WAIT)
    ads.then(answer => {
      clearTimeout(timer)
      resolve(answer)
    })
  })
