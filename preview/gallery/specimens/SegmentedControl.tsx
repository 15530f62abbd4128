/*
 * Shows the segmented control with two and three choices, disabled, and with its own colours for
 * the bar, the active segment and both kinds of text.
 */
import { SegmentedControl } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const ways = ['receba em casa', 'pegue na loja']
const hear = () => undefined

/**
 * The selectedIndex counts from 0, so 2 starts the control on 'mês', the last of three.
 */
export const specimens: Specimens = {
  'two choices': <SegmentedControl values={ways} disable={false} onChange={hear} />,
  'starts with the last of three': (
    <SegmentedControl values={['dia', 'semana', 'mês']} selectedIndex={2} disable={false} onChange={hear} />
  ),
  disabled: <SegmentedControl values={ways} disable onChange={hear} />,
  'a look of its own': (
    <SegmentedControl
      values={ways}
      disable={false}
      onChange={hear}
      segmentControlStyle={{ backgroundColor: '#333', borderRadius: 4 }}
      activeSegmentStyle={{ backgroundColor: '#f6c700', borderRadius: 2 }}
      selectedTextStyle={{ color: '#333', fontWeight: 'bold' }}
      unSelectedTextStyle={{ color: 'white' }}
    />
  ),
}
