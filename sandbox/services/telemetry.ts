import {noContent, Refusal, type Route} from '../router'

/** Reports aren't stored. They can be read in the request log. */
const takeReport =
  (field: string): Route[2] =>
  ({body}) => {
    if (typeof body[field] !== 'string') throw new Refusal(400, `A report needs ${field}`)
    return noContent
  }

export const telemetryRoutes: Route[] = [
  ['POST', '/__vendor/analytics', takeReport('name')],
  ['POST', '/__vendor/crash-log', takeReport('kind')],
  ['POST', '/__vendor/traces', takeReport('name')],
  ['POST', '/__vendor/tag-manager', takeReport('kind')],
]
