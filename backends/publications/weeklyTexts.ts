import type { World } from '../world'

const line = (type: string, text: string, more = {}) => ({ type, text, depth: 0, ...more })
const styled = (text: string, words: string, style: string) => ({
  offset: text.indexOf(words),
  length: words.length,
  style,
})
const linked = (text: string, words: string, key: number) => ({
  offset: text.indexOf(words),
  length: words.length,
  key,
})

/** The page's texts, with a check whether free delivery reaches a postal code. */
export const weeklyTexts = (world: World, origin: string) => ({
  contentbottom1: { type: 'zemba-rich-text', contentJson: JSON.stringify(howWeChoose) },
  contentbottom2: { type: 'zemba-rich-text', cutInMobile: 2, contentJson: JSON.stringify(rules) },
  contentbottom3: {
    type: 'iframeurl',
    url: `${origin}${world.path}/videos/embed/1295000`,
    frameHeight: ' 220PX ',
  },
  contentbottom4: {
    type: 'zemba-cep-prime',
    cepPrimeTitle: 'Receba os achados com frete grátis: o Dorer atende a sua casa?',
    primeUrl: 'hotsite/prime',
    backgroundColor: '#f1f1f1',
  },
  contentbottom5: {
    type: 'zemba-text',
    textContent:
      'Ofertas válidas até domingo ou enquanto durarem os estoques.\n\nImagens ilustrativas. Preços podem variar no site.',
  },
  contentbottom6: {
    type: 'zemba-brand-info',
    altLogo: 'Aconchê',
    descriptionBrand:
      'Móveis pequenos para casas de verdade, feitos em Santa Catarina com madeira de reflorestamento.',
  },
})

const lead = 'Toda semana nossos editores testam dezenas de produtos e ficam com poucos.'
const more = 'Tem uma dica? Escreva para a gente ou veja os achados da semana passada.'
const howWeChoose = {
  blocks: [
    line('header-two', 'Como escolhemos'),
    line('unstyled', lead, { inlineStyleRanges: [styled(lead, 'ficam com poucos', 'BOLD')] }),
    line('ordered-list-item', 'O preço tem que ser o menor dos últimos 60 dias.'),
    line('ordered-list-item', 'A nota dos clientes precisa passar de 4 estrelas:'),
    line('unordered-list-item', 'com pelo menos 50 avaliações;', { depth: 1 }),
    line('unordered-list-item', 'e fotos de quem comprou.', { depth: 1 }),
    line('ordered-list-item', 'O vendedor entrega em todo o Brasil.'),
    line('blockquote', 'Se eu não daria de presente, não entra na lista. Lia, editora'),
    line('unstyled', more, { entityRanges: [linked(more, 'achados da semana passada', 0)] }),
  ],
  entityMap: { 0: { type: 'LINK', data: { url: 'hotsite/semana-da-casa' } } },
}

const rules = {
  blocks: [
    line('header-three', 'Regulamento'),
    line('unstyled', 'O desconto aparece na sacola, sem cupom.'),
    line('unstyled', 'Cada cliente pode levar até 3 unidades de cada produto.'),
    line('unstyled', 'O frete grátis vale para as capitais das regiões Sul e Sudeste.'),
  ],
  entityMap: {},
}
