import type { ImageSourcePropType } from 'react-native'
import esporte_a from '../pictures/esporte_a.png'
import esporte_b from '../pictures/esporte_b.png'
import estilo_a from '../pictures/estilo_a.png'
import estilo_b from '../pictures/estilo_b.png'
import games_a from '../pictures/games_a.png'
import games_b from '../pictures/games_b.png'
import geek_a from '../pictures/geek_a.png'
import geek_b from '../pictures/geek_b.png'
import pop_a from '../pictures/pop_a.png'
import pop_b from '../pictures/pop_b.png'
import tech_a from '../pictures/tech_a.png'
import tech_b from '../pictures/tech_b.png'

/** The pictures of a profile by its name, as it is and once it is chosen. */
const pictures = () =>
  new Map<string, [left: ImageSourcePropType, chosen: ImageSourcePropType]>([
    ['Tecnologia', [tech_a, tech_b]],
    ['Games', [games_a, games_b]],
    ['Cult & POP', [pop_a, pop_b]],
    ['Geeks', [geek_a, geek_b]],
    ['Esportistas', [esporte_a, esporte_b]],
    ['Estilo', [estilo_a, estilo_b]],
  ])

export const pictureOf = (name: string, isSaved = false) => pictures().get(name)?.[isSaved ? 1 : 0]
