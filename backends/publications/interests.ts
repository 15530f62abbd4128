/*
 * Flattens a list of interest profiles into one block with numbered keys, where numberOf turns
 * department ids into the numbers that the block carries.
 */
import { numberOf } from '../catalogue/categories'

/**
 * A row's position sets its key number: 'Família', the fourth, becomes clusterName4 and
 * clusterIds4, the latter with two numbers joined by a comma. Moving a row renumbers the keys.
 */
const profiles = [
  ['Casa cheia', ['moveis', 'eletrodomesticos']],
  ['Sempre conectado', ['celulares', 'informatica']],
  ['Bem-estar', ['beleza', 'esporte']],
  ['Família', ['bebes', 'brinquedos']],
  ['Leitura e café', ['livros', 'eletroportateis']],
  ['Cinema em casa', ['tv-e-video']],
] as const

/** Customers' interests, each with the departments that suit it. */
export const interests = {
  type: 'cross-explore',
  ...Object.fromEntries(
    profiles.flatMap(([name, departments], index) => [
      [`clusterName${index + 1}`, name],
      [`clusterIds${index + 1}`, departments.map(numberOf).join()],
    ]),
  ),
}
