import { banner, page } from './blocks'

/** Where the slots around the tyre finder are published, for all brands. */
export const tyrePath = '/ovrana/subdepartment/automotivo/pneus'

const rims = [13, 14, 15, 16, 17, 18]

export const tyrePage = (origin: string) =>
  page('pneus', {
    contenttop1: {
      type: 'zemba-banner',
      children: [
        {
          linkUrl: 'categoria/automotivo/baterias',
          ...banner(
            origin,
            '1f2933',
            ['tyre', 'battery'],
            'Revisão em casa',
            'baterias até 30% off',
            [750, 320],
          ),
        },
      ],
    },
    contentmiddle1: {
      type: 'zemba-navigation',
      children: rims.map((rim) => ({
        title: `Aro ${rim}`,
        linkUrl: `busca/pneu-aro-${rim}`,
        ...banner(origin, '37474f', ['tyre'], `Aro ${rim}`, 'ver pneus', [360, 360]),
      })),
    },
  })
