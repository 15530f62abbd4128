import type { Query } from '../../platform/address'
import { orElse } from '../failures'
import { callShell } from '../shell'
import { inTime } from '../timing'
import { backEnd } from './http/backEnd'

type Segments = { segments?: string }

/** The back end that knows to which audiences a visitor belongs. */
export class UserSegmentApiClient {
  private readonly segments

  constructor(path: string) {
    this.segments = backEnd(`${path}/userSegmentApiClient`)
  }

  getSegment(query?: Query) {
    return this.segments.context().get<Segments>('/segment/', query)
  }
}

/** The visitor's audience segments, which the shell is told as well. */
export class UserSegmentService {
  private readonly client: UserSegmentApiClient

  constructor(screen: string) {
    this.client = new UserSegmentApiClient(`${screen}/userSegmentService`)
  }

  /** Null if they take longer than a page should wait. */
  getSegments() {
    const asked = orElse('geSegment error: ', null, async () => {
      const { data } = await this.client.getSegment()
      void this.setUserSegment(data)
      return data.segments
    })
    return inTime(asked, null)
  }

  private setUserSegment({ segments }: Segments) {
    return orElse('setUserSegment error: ', undefined, () =>
      callShell('ShellEventManager', 'setUserSegments', { segments }),
    )
  }
}

/** The segments of a comma-separated list that another list allows, in their order. */
export function keepAllowed(segments: string, allowed: string) {
  const known = allowed.split(',')
  return segments
    .split(',')
    .filter((segment) => known.includes(segment))
    .join(',')
}
