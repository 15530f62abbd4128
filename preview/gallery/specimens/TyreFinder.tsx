import { AutomotiveCombo } from '../../../src/vertical_widgets'
import { waiting } from '../playStates'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'by vehicle': <AutomotiveCombo />,
  'with a garage': <AutomotiveCombo credentials={{ id: '7001', token: 'segredo-da-ana' }} />,
  'with a garage that takes what is named': (
    <AutomotiveCombo credentials={{ id: '7001', token: 'segredo-da-ana' }} saveOption />
  ),
  'by measure': <AutomotiveCombo defaultTab="tire" />,
  'while the garage loads': <AutomotiveCombo credentials={{ id: waiting, token: 'x' }} />,
}
