/*
 * Finds a single block of the garage by position, from one of two versions of the page.
 * `garagePublication` picks the version, builds it whole with the given drawings, and returns the
 * entry asked for.
 */
import { page } from './blocks'
import type { Drawings } from './drawings'

/** The garage page for customers with vehicles. */
const home = (draw: Drawings) =>
  page('garagem-home', {
    contenttop1: {
      ...draw.picture(['tyre'], 'Hora de trocar?', 'pneus com entrega grátis', { size: [750, 260] }),
      linkUrl: 'categoria/automotivo/pneus',
    },
    contenttop2: {
      ...draw.picture(['toolbox'], 'Revisão em casa', 'o que não pode faltar', {
        tint: 'blue',
        size: [750, 200],
      }),
      linkUrl: 'categoria/ferramentas/ferramentas-manuais',
    },
    contenttop3: {
      type: 'zemba-banner',
      title: 'Como cuidar da bateria',
      children: [draw.banner(['battery'], 'Assista', 'e aprenda')],
    },
    contentmiddle1: {
      ...draw.picture(['carstereo'], 'Som novo', 'no painel do seu carro', {
        tint: 'brown',
        size: [750, 260],
      }),
      linkUrl: 'categoria/automotivo/som-automotivo',
    },
  })

/** The garage page for everybody else. */
const hotsite = (draw: Drawings) =>
  page('garagem-hotsite', {
    contenttop1: {
      ...draw.picture(['tyre', 'battery'], 'Semana do carro', 'até 30% off em peças', { size: [750, 260] }),
      linkUrl: 'categoria/automotivo',
    },
    contenttop3: draw.picture(['helmet'], 'Vai de moto?', 'a garagem também é sua', {
      tint: 'green',
      size: [750, 200],
    }),
  })

/** The publication at a place of the garage page; some places are empty. */
export function garagePublication(position: string, site: string, draw: Drawings) {
  // Just the exact string "home" selects the page for vehicle owners; another value, even an
  // unknown one, falls back to the hotsite. The two versions fill different positions:
  // `contenttop2` exists in the first but not in the second.
  const publications = site === 'home' ? home(draw) : hotsite(draw)
  // The position is a free string, so the check for an own property matters: plain indexing with
  // "toString" would return an inherited function instead of undefined.
  return Object.hasOwn(publications, position) ? publications[position] : undefined
}
