/**
 * Holds the fixed texts of the product page, keyed by the place where each one appears. Most are
 * written as pairs of a block type and a text, which richText turns into blocks in the same order.
 * The blocks are stored as a JSON string in contentJson, so whoever reads an entry must parse that
 * field separately. Style and entity ranges stay empty, which makes every line plain text without
 * links or bold words. A key and its _id may differ: 'modal-mundo' holds the text
 * 'loja-internacional'. The entry 'page-config' has no text at all, just two cashback thresholds
 * as numbers.
 */
type Line = [type: 'header-three' | 'unstyled' | 'unordered-list-item', text: string]

/** A text in the format of the editors' tool. */
const richText = (id: string, lines: Line[]) => ({
  _id: id,
  type: 'zemba-rich-text',
  contentJson: JSON.stringify({
    blocks: lines.map(([type, text]) => ({ type, text, inlineStyleRanges: [], entityRanges: [], data: {} })),
    entityMap: {},
  }),
})

/** The editors' texts for every product's page, by their place there. */
export const publishedTexts = {
  /** The cashback from which an offer is marked as "super". */
  'page-config': { _id: 'page-config', type: 'page-config', cashbackRate: 10, cashbackValue: 60 },
  'analise-classificacao': richText('regras-de-perguntas', [
    ['header-three', 'Termos e condições'],
    ['unstyled', 'Sua pergunta será publicada depois de lida pela nossa equipe. Para ela aparecer:'],
    ['unordered-list-item', 'pergunte só sobre este produto;'],
    ['unordered-list-item', 'não escreva dados pessoais, como telefone, e-mail ou endereço;'],
    ['unordered-list-item', 'não use palavras ofensivas nem links.'],
    ['unstyled', 'Dúvidas sobre um pedido já feito são respondidas na Central de Atendimento.'],
  ]),
  'modal-mundo': richText('loja-internacional', [
    ['header-three', 'Produto internacional'],
    ['unstyled', 'Este produto sai de outro país e chega à sua casa com a nossa garantia.'],
    ['unordered-list-item', 'Impostos de importação já incluídos no preço.'],
    ['unordered-list-item', 'Entrega em até 40 dias úteis, com rastreio em português.'],
    ['unordered-list-item', 'Devolução grátis em até 7 dias depois do recebimento.'],
  ]),
  'modal-internacional-purchase': richText('compra-internacional', [
    ['header-three', 'Como funciona a compra internacional'],
    ['unstyled', 'O vendedor envia o produto do exterior e nós cuidamos da alfândega.'],
    ['unordered-list-item', 'O CPF do destinatário é obrigatório.'],
    ['unordered-list-item', 'A garantia é a do vendedor, por 90 dias.'],
    ['unordered-list-item', 'O pedido não pode ser alterado depois do envio.'],
  ]),
  'modal-pegue-na-loja': richText('pegue-na-loja', [
    ['header-three', 'Retire perto de você'],
    ['unstyled', 'Escolha a loja no fechamento do pedido e espere o aviso de que ele chegou.'],
    ['unordered-list-item', 'Leve um documento com foto e o número do pedido.'],
    ['unordered-list-item', 'O pedido espera por você durante 7 dias.'],
  ]),
}
