import type { ImageSourcePropType } from 'react-native'
import crescimentoPessoal_a from '../pictures/crescimento-pessoal_a.png'
import crescimentoPessoal_b from '../pictures/crescimento-pessoal_b.png'
import esporte_a from '../pictures/esporte_a.png'
import esporte_b from '../pictures/esporte_b.png'
import estilo_a from '../pictures/estilo_a.png'
import estilo_b from '../pictures/estilo_b.png'
import fantasia_a from '../pictures/fantasia_a.png'
import fantasia_b from '../pictures/fantasia_b.png'
import ficcao_a from '../pictures/ficcao_a.png'
import ficcao_b from '../pictures/ficcao_b.png'
import games_a from '../pictures/games_a.png'
import games_b from '../pictures/games_b.png'
import geek_a from '../pictures/geek_a.png'
import geek_b from '../pictures/geek_b.png'
import literaturaNacional_a from '../pictures/literatura-nacional_a.png'
import literaturaNacional_b from '../pictures/literatura-nacional_b.png'
import poesia_a from '../pictures/poesia_a.png'
import poesia_b from '../pictures/poesia_b.png'
import policial_a from '../pictures/policial_a.png'
import policial_b from '../pictures/policial_b.png'
import pop_a from '../pictures/pop_a.png'
import pop_b from '../pictures/pop_b.png'
import romance_a from '../pictures/romance_a.png'
import romance_b from '../pictures/romance_b.png'
import tech_a from '../pictures/tech_a.png'
import tech_b from '../pictures/tech_b.png'
import terror_a from '../pictures/terror_a.png'
import terror_b from '../pictures/terror_b.png'

/** The pictures of a profile by its name: one while it isn't chosen, and one while it is. */
const pictures = () =>
  new Map<string, [left: ImageSourcePropType, chosen: ImageSourcePropType]>([
    ['Tecnologia', [tech_a, tech_b]],
    ['Games', [games_a, games_b]],
    ['Cult & POP', [pop_a, pop_b]],
    ['Geeks', [geek_a, geek_b]],
    ['Esportistas', [esporte_a, esporte_b]],
    ['Estilo', [estilo_a, estilo_b]],
    ['Romance', [romance_a, romance_b]],
    ['Fantasia', [fantasia_a, fantasia_b]],
    ['Terror', [terror_a, terror_b]],
    ['Ficção Científica', [ficcao_a, ficcao_b]],
    ['Policial', [policial_a, policial_b]],
    ['Poesia', [poesia_a, poesia_b]],
    ['Literatura Nacional', [literaturaNacional_a, literaturaNacional_b]],
    ['Crescimento Pessoal', [crescimentoPessoal_a, crescimentoPessoal_b]],
  ])

export const pictureOf = (name: string, isSaved = false) => pictures().get(name)?.[isSaved ? 1 : 0]
