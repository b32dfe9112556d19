import {crashLog} from '@/platform/crashLog'

export class Crashlytics {
  /** Sends only the customer id to the crash log, no other field of the user. */
  static async onSignIn(user: {cid?: string}) {
    crashLog.log('User signed in.')
    await crashLog.setAttribute('cid', user.cid ?? '')
  }

  static addLog(line: string) {
    crashLog.log(line)
  }

  static recordError(error: unknown) {
    crashLog.recordError(error)
  }
}
