import {crashLog} from '@/platform/crashLog'

export class Crashlytics {
  /** Only the customer id reaches the crash log, never another field of the record. */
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
