/*
 * Holds the way taken so far as its state and draws what the last block calls for: a question, a
 * result or a dead end. An answer, a step back and a restart each make a new `Way` and hand it to
 * `fadeTo`, which sets it by way of a fade. The outer fade serves changes to and from a result,
 * where the frame's whole content changes; the inner one serves changes below the picture, which
 * stays in place.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Image, View, type ImageStyle, type ViewStyle } from 'react-native'
import { FadeTransition, PublicationLabel, type BlockProps, type FadeHandle } from '../../content_engine'
import { BrandManager, type BrandKey } from '../../core/brand'
import { DeadEnd } from './DeadEnd'
import { Question } from './Question'
import type { PublishedWizard } from './readWizard'
import { WizardResult } from './result/WizardResult'
import { beginning, canStepBack, chosenIn, currentOf, follow, kindOf, stepBack, type Way } from './way'
import { wizardEvents } from './wizardEvents'

/** Fades from step to step: the question alone, or all of the wizard before and after a result. */
export function WizardSteps({ wizard, ...page }: WizardStepsProps) {
  // Built once, on mounting: a wizard published anew doesn't move a customer who is already on the
  // way.
  const [way, setWay] = useState(() => beginning(wizard))
  const whole = useRef<FadeHandle>(null)
  const step = useRef<FadeHandle>(null)
  /** A tap that comes while something fades was meant for what is going. */
  const fadeTo = (next: Way, { current: part } = step) => {
    // Without a mounted fade there is no `doFade` to call, so the way stays as it is.
    if (!part?.isFading()) part?.doFade(() => setWay(next))
  }
  // A result passes `whole`, because the inner fade isn't mounted while a result shows.
  const restart = (part = step) => fadeTo(beginning(wizard), part)

  const events = wizardEvents(page.publicationData?.name)
  // Sees the way of the latest drawing; a plain closure in the effect below would report the first
  // one.
  const leave = useEffectEvent(() => events.left(way))
  // The cleanup alone matters here: it reports the leaving when the wizard unmounts.
  useEffect(() => () => leave(), [])

  const block = currentOf(way)
  const kind = kindOf(block)
  return (
    <FadeTransition ref={whole}>
      <PublicationLabel configs={page.configs} publication={page.publicationData} />
      <View style={isFramed[BrandManager.brand] && frame}>
        {block && kind === 'result' ? (
          <WizardResult
            block={block}
            way={way}
            events={events}
            page={page}
            onRestart={() => restart(whole)}
          />
        ) : (
          <>
            {wizard.picture && (
              <Image source={{ uri: wizard.picture }} resizeMode="contain" style={picture} />
            )}
            <FadeTransition ref={step} mountWithFade={false}>
              {block ? (
                <Question
                  block={block}
                  number={way.history.length}
                  chosen={chosenIn(way)}
                  onAnswer={(answer, next) => {
                    // Looked up before the change, as the fade has to be chosen first. An id that
                    // isn't found gives false, so the dead end comes in with the inner fade.
                    const isEnd = wizard.byId.get(next)?.type === 'wizard-final-block'
                    fadeTo(follow(wizard, way, answer, next), isEnd ? whole : step)
                  }}
                  onBack={canStepBack(wizard, way) ? () => fadeTo(stepBack(way)) : undefined}
                />
              ) : (
                <DeadEnd onShow={() => events.failed(way)} onRestart={() => restart()} />
              )}
            </FadeTransition>
          </>
        )}
      </View>
    </FadeTransition>
  )
}
type WizardStepsProps = BlockProps & { wizard: PublishedWizard }

const frame: ViewStyle = { margin: 10, borderWidth: 1, borderColor: '#ddd', backgroundColor: 'white' }
const picture: ImageStyle = { width: '100%', height: 100 }
const isFramed: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: true, vrun: true }
