/*
 * Shows progress as bars and as rings, with shares given as fractions of 1.
 */
import { ProgressBar, ProgressRing, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const ring = { track: '#E6E5E4', progress: '#2a8c4a' }

/**
 * The full bar is given 1.4, more than a whole, to show what happens beyond the end. The words
 * inside the rings are written by hand, so 50% must be changed together with share 0.5.
 */
export const specimens: Specimens = {
  'a third': <ProgressBar progress={1 / 3} />,
  'full, in its own colours': (
    <ProgressBar
      progress={1.4}
      style={{ height: 12, borderRadius: 6 }}
      fillStyle={{ height: 12, borderRadius: 6, backgroundColor: '#2a8c4a' }}
    />
  ),
  'rings of any size': (
    <div style={{ display: 'flex', gap: 12, alignItems: 'center' }}>
      <ProgressRing {...ring} share={0.1} diameter={32} width={3} />
      <ProgressRing {...ring} share={0.5} diameter={64} width={5}>
        <Text>50%</Text>
      </ProgressRing>
      <ProgressRing {...ring} share={0.8} diameter={96} width={10} duration={1500} startsAt={0}>
        <Text>80%</Text>
      </ProgressRing>
    </div>
  ),
}
