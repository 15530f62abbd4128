/*
 * Picks one of two looks by brand and reports the arrival when it mounts. Both looks get the same
 * props and a `tell` already bound to the way, so they report without knowing the history.
 */
import { useEffect, useEffectEvent } from 'react'
import { BrandManager, type BrandKey } from '../../../core/brand'
import type { Way } from '../way'
import type { WizardEvents } from '../wizardEvents'
import { PlainResult } from './PlainResult'
import type { ResultProps } from './ResultProps'
import { RichResult } from './RichResult'

/** Where the answers led, in the brand's look. */
export function WizardResult({ way, events, ...props }: WizardResultProps) {
  const arrive = useEffectEvent(() => events.onResult(way, 'FINAL_REACHED'))
  // Tied to mounting, so that drawing again doesn't count as another arrival.
  useEffect(() => arrive(), [])
  const tell: ResultProps['tell'] = (name) => events.onResult(way, name)
  const Result = isRich[BrandManager.brand] ? RichResult : PlainResult
  return <Result {...props} tell={tell} />
}
type WizardResultProps = Omit<ResultProps, 'tell'> & { way: Way; events: WizardEvents }

const isRich: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }
