/*
 * Turns a short list of phones into a block of covers, where each phone has a picture, a text and
 * links to accessories drawn from shape names.
 */
import type { Drawings } from './drawings'

/**
 * The shapes are drawn together on the phone's cover, while the shape in a link is drawn alone
 * beside its label.
 */
type Phone = { name: string; text: string; shapes: string[]; links: [name: string, shape: string][] }

/**
 * The order here is the order of the covers. Names appear in the title, in the picture and on the
 * button, so a long one must fit all three.
 */
const phones: Phone[] = [
  {
    name: 'Nova 12',
    text: 'Câmera de 50 MP, bateria para o dia todo e carregador na caixa. Leve também os acessórios com desconto: a capinha sai pela metade do preço na mesma sacola.',
    shapes: ['phone'],
    links: [
      ['Capinhas', 'phonecase'],
      ['Carregadores', 'charger'],
      ['Fones', 'headphone'],
    ],
  },
  {
    name: 'Prime X',
    text: 'Tela grande, 5G e memória de sobra para quem trabalha no celular.',
    shapes: ['phone', 'watch'],
    links: [
      ['Relógios', 'watch'],
      ['Carregadores', 'charger'],
    ],
  },
]

/** New phones. The customer chooses one to read more about it. */
export const phoneChooser = ({ picture, product }: Drawings) => ({
  type: 'zemba-select-showcase',
  publicationTitle: 'Qual é o seu próximo celular?',
  children: phones.map(({ name, text, shapes, links }) => {
    // Drawn once and used twice below, so the cover and the modal show the same picture.
    const cover = picture(shapes, name, 'já nas lojas', { size: [746, 200] }).big
    return {
      type: 'zemba-select-showcase-cover',
      title: name,
      coverTitle: name,
      coverDescription: text,
      imgCover: cover,
      imgModal: cover,
      coverBtnText: `ver o ${name}`,
      coverUrl: 'categoria/celulares/smartphones',
      children: links.map(([linkName, shape]) => ({
        linkName,
        linkImg: product(shape),
        linkUrl: 'categoria/celulares',
      })),
    }
  }),
})
