import { useEffect, useState } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { FadeIn } from '../../brand_views'
import { orElse } from '../../core/failures'
import { getCurrentDateWithSum, isFinalDateExpired } from '../../core/formats'
import { useLoad } from '../../core/loading'
import { useLogin } from '../../core/session'
import { storage } from '../../platform/storage'
import { unseen } from '../../platform/unseen'
import { NetPromoterScore } from './NetPromoterScore'

/**
 * Asks customers how they like the app, at most once a month on each screen of a device. The survey comes late, and
 * leaves as late once it is answered: the customer reads its thanks.
 */
export function NetPromoterScoreWrapper({ screen, style }: NetPromoterScoreWrapperProps) {
  const { waiting, customerId } = useLogin((login) => login)
  const { state } = useLoad(screen, () => mayAsk(screen))
  const [isAnswered, setAnswered] = useState(false)
  if (waiting || !customerId || state.status !== 'ready' || !state.data) return null
  function rest() {
    void keepAway(screen)
    setAnswered(true)
  }
  return (
    <Late key={customerId} isWanted={!isAnswered}>
      <NetPromoterScore screen={screen} style={style} customerId={customerId} onRecorded={rest} />
    </Late>
  )
}
type NetPromoterScoreWrapperProps = {
  /** The name of the placing screen. */
  screen: string
  style?: StyleProp<ViewStyle>
}

/**
 * Fades its content in or out four seconds after `isWanted` changes; while hidden it takes no touches. What is unwanted
 * from the start, as after another customer's answer, takes no room either.
 */
function Late({ isWanted, children }: { isWanted: boolean; children: React.ReactNode }) {
  const [isNeeded] = useState(isWanted)
  const [isShown, setShown] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setShown(isWanted), 4000)
    return () => clearTimeout(timer)
  }, [isWanted])
  if (!isNeeded) return null
  return (
    <View aria-hidden={!isShown} style={!isShown && unseen}>
      <FadeIn visible={isShown} duration={200}>
        {children}
      </FadeIn>
    </View>
  )
}

const keyOf = (screen: string) => `NET_PROMOTER_SCORE_LIMIT_DATE_KEY:${screen}`

async function mayAsk(screen: string) {
  const until = await orElse('getNetPromoterScoreLimitDate error ', undefined, async () => {
    const kept: unknown = JSON.parse((await storage.read(keyOf(screen))) ?? 'null')
    return typeof kept === 'string' ? kept : undefined
  })
  return isFinalDateExpired(until)
}

const keepAway = (screen: string) =>
  orElse('setNetPromoterScoreLimitDate error ', undefined, () =>
    storage.write(keyOf(screen), JSON.stringify(getCurrentDateWithSum(1, 'month'))),
  )
