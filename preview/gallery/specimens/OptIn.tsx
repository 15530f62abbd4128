/*
 * Renders the opt-in block twice from one set of fields. The second copy adds a background colour
 * and a second event id, `mgmEventId`, which its label ties to the friend.
 */
import { ContentKit } from '../../../src/content_engine'
import type { Specimens } from '../specimen'

const configs = { brand_name: 'pilostra' }
const component = {
  crTitle: 'Receba nossas ofertas',
  opt: 'out',
  eventId: '1',
  eventName: 'CR_GALERIA',
  origin: 'galeria',
  keepVisibleWithLoggedUser: 'Sim',
}

export const specimens: Specimens = {
  'without colours': <ContentKit.ZembaCR componentData={component} configs={configs} />,
  'on a light ground, with a friend': (
    <ContentKit.ZembaCR
      componentData={{ ...component, backgroundColor: '#ffeb3b', mgmEventId: '2' }}
      configs={configs}
    />
  ),
}
