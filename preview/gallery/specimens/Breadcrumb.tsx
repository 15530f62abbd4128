/*
 * Shows breadcrumbs of one, two and three steps, the last ending in a long name.
 */
import { Breadcrumb } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * The specimens extend or cut this path: `slice(0, 1)` leaves "Início" alone.
 */
const path = [
  { url: 'pilo://home', name: 'Início' },
  { url: 'pilo://navigation/celulares', name: 'Celulares e Smartphones' },
]

export const specimens: Specimens = {
  'a long name': (
    <Breadcrumb
      navigation={[
        ...path,
        { url: 'pilo://navigation/1', name: 'Capas, Películas e Carregadores para Celular' },
      ]}
    />
  ),
  'at home, below it': (
    <>
      <Breadcrumb navigation={path.slice(0, 1)} />
      <Breadcrumb navigation={path} style={{ marginTop: 12 }} />
    </>
  ),
}
