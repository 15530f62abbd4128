/*
 * Turns a fixed list of tips into stories, each with a cover and a series of tall pictures. A
 * story's tint applies to its cover and to all its pictures, which holds the series together. The
 * app's scheme is passed in by the caller and put before the links.
 */
import type { Item } from './blocks'
import type { Drawings, Tint } from './drawings'

/**
 * The link is a path without a scheme. Where it is absent, hotsite stays undefined and drops out
 * of the JSON, so that picture leads nowhere.
 */
type Picture = [shape: string, title: string, text: string, link?: string]
/**
 * Without a tint, as in 'Som sem fio', undefined is handed on and the choice of colour is left to
 * the drawings.
 */
type Story = { title: string; shape: string; tint?: Tint; pictures: Picture[] }

/**
 * Positions become the keys: pictures of the second story all carry historia-2. A story inserted
 * higher up shifts the keys of those after it.
 */
const stories: Story[] = [
  {
    title: 'Café de verdade em casa',
    shape: 'coffee',
    tint: 'brown',
    pictures: [
      ['coffee', 'Moa na hora', 'o aroma dura só 15 minutos'],
      ['flask', 'Água a 92 °C', 'ferveu? espere um minutinho'],
      ['coffee', 'Sua cafeteira', 'a partir de R$ 199', 'categoria/eletroportateis/cafeteiras'],
    ],
  },
  {
    title: 'Sua primeira bike',
    shape: 'bike',
    tint: 'green',
    pictures: [
      ['bike', 'O quadro certo', 'meça do chão até o quadril'],
      ['scooter', 'Capacete sempre', 'até na volta do quarteirão', 'categoria/esporte'],
    ],
  },
  {
    title: 'Um canto para ler',
    shape: 'book',
    tint: 'blue',
    pictures: [['sofa', 'Luz de lado', 'e uma manta por perto', 'categoria/moveis']],
  },
  {
    title: 'Presentes até R$ 100',
    shape: 'gift',
    tint: 'rose',
    pictures: [
      ['gift', 'Para o amigo secreto', 'quinze ideias que cabem no bolso'],
      ['teddy', 'Para os pequenos', 'brinquedos sem pilha', 'categoria/brinquedos'],
    ],
  },
  {
    title: 'Som sem fio',
    shape: 'headphone',
    pictures: [['headphone', 'Cancele o ruído', 'no ônibus e no escritório', 'categoria/celulares/fones']],
  },
]

/** Short tips from the shop, each told in a few pictures. */
export const playStories = (draw: Drawings, app: string): Item[] =>
  stories.map(({ title, shape, tint, pictures }, index) => ({
    storyTitle: title,
    storyCover: draw.scene([shape], { size: [440, 800], tint }),
    children: pictures.map(([subject, heading, text, link]) => ({
      small: draw.banner([subject], heading, text, { size: [750, 1400], tint }).big,
      hotsite: link && `${app}://navigation/${link}`,
      crmKey: `historia-${index + 1}`,
    })),
  }))
