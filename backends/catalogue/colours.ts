/** Colours that products come in, by the name that customers read. */
export const colours = {
  Preto: '#2b2d33',
  Branco: '#e9ebee',
  Cinza: '#8a9099',
  Prata: '#b9c0c8',
  Azul: '#2f6fd0',
  Verde: '#2f9e6b',
  Vermelho: '#d13b3b',
  Rosa: '#e88aa8',
  Lilás: '#a88bd6',
  Amarelo: '#eebc34',
  Laranja: '#ec7f33',
  Bege: '#d8c3a0',
  Marrom: '#8b5e3c',
  Mel: '#c98b4a',
}
export type Colour = keyof typeof colours
