import { banner, page } from './blocks'

/** Where the slots around the tyre finder are published, for all brands. */
export const tyrePath = '/ovrana/subdepartment/automotivo/pneus'

const searchFor = (term: string) => `busca?s_term=${encodeURIComponent(term)}&sourcetype=search`
const rims = [13, 14, 15, 16, 17, 18]

export const tyrePage = (origin: string) => {
  const offer = (colour: string, shapes: string[], title: string, text: string, linkUrl: string) => ({
    type: 'zemba-banner',
    children: [{ linkUrl, ...banner(origin, colour, shapes, title, text, [750, 320]) }],
  })
  return page('pneus', {
    contenttop1: offer('1f2933', ['tyre'], 'Leve 4, pague 3', 'em pneus selecionados', searchFor('pneu')),
    contentmiddle1: {
      type: 'zemba-navigation',
      children: rims.map((rim) => ({
        type: 'zemba-banner',
        title: `Aro ${rim}`,
        titlePosition: 'Footer',
        titleAlign: 'Centro',
        children: [
          {
            alternateText: `Pneus de aro ${rim}`,
            small: `${origin}/pictures/tyre/222222.svg`,
            linkUrl: searchFor(`pneu aro ${rim}`),
          },
        ],
      })),
    },
    contentbottom1: offer(
      '7a1f1f',
      ['battery'],
      'Bateria nova',
      'até 30% off',
      'categoria/automotivo/baterias',
    ),
  })
}
