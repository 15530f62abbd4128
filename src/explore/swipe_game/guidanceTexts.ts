import type { Way } from './TinderCard'

type Explanation = Record<Way, [title: string, text: string]>

const worlds: Explanation = {
  like: [
    'Curti!',
    'Seu produto foi favoritado e estamos na torcida pra dar match! Se ele baixar de preço, a gente te avisa!',
  ],
  dislike: ['Não Curti!', 'Continue procurando pelos seus crushes. ;)'],
}
const books: Explanation = {
  like: [
    'Quero ler!',
    'Seu livro foi favoritado e já estamos imaginando ele na sua estante. Se ele baixar de preço, a gente te avisa!',
  ],
  dislike: ['Não quero ler esse!', 'Continue na busca por outros livros ;)'],
}

/** What the customer is told after a first like or dislike. */
export const explanationOf = (sitePage: string, way: Way) =>
  (['livros', 'livros_tag'].includes(sitePage) ? books : worlds)[way]
export const isAboutBooks = (sitePage: string) => sitePage.includes('livros')
