/** Campaigns that editors run, each with a page of its own. */
export const campaigns = [
  {
    id: 'semana-da-casa',
    title: 'Semana da Casa',
    text: 'móveis com até 40% off',
    department: 'moveis',
    shapes: ['sofa', 'table'],
  },
  {
    id: 'esquenta-eletro',
    title: 'Esquenta Eletro',
    text: 'frete grátis em linha branca',
    department: 'eletrodomesticos',
    shapes: ['fridge', 'washer'],
  },
  {
    id: 'smart-friday',
    title: 'Smart Friday',
    text: 'celulares em até 12x',
    department: 'celulares',
    shapes: ['phone', 'headphone'],
  },
  {
    id: 'volta-as-aulas',
    title: 'Volta às Aulas',
    text: 'livros, mochilas e mais',
    department: 'livros',
    shapes: ['backpack', 'book'],
  },
  {
    id: 'semana-pet',
    title: 'Semana Pet',
    text: 'rações com até 30% off',
    department: 'pet',
    shapes: ['petbed', 'petfood'],
  },
  {
    id: 'guia-de-presentes',
    title: 'Guia de Presentes',
    text: 'ideias para todo mundo',
    department: 'brinquedos',
    shapes: ['headphone', 'book'],
  },
]
/**
 * Follows the list above, so a new campaign needs no change here. The ids are plain strings to the
 * compiler, which therefore accepts a misspelt one: the campaign that a brand's tone names as its
 * first must be kept equal to an id in this list by hand.
 */
export type Campaign = (typeof campaigns)[number]
