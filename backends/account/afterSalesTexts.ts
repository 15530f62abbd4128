/** The form's texts and options that are the same for every product. */
export const textsOf = (isCancel: boolean) => ({
  quantityOptionsLabel: isCancel ? 'Quantas unidades você quer cancelar?' : 'Quantas unidades?',
  reasonOptionsLabel: 'Qual é o motivo?',
  reasonOptions: isCancel ? cancelReasons : returnReasons,
  commentLabel: 'Comentário',
  commentTitle: 'Conte o que aconteceu',
  bankTitle: 'Dados bancários',
  bankDescription: 'A conta precisa estar no nome e no CPF de quem comprou.',
  bankOptionsLabel: 'Selecione o banco',
  bankOptionsSearch: 'busque pelo nome ou número',
  bankOptions: banks,
  bankAgencyLabel: 'Agência',
  bankAgencyDigitLabel: 'Dígito',
  bankAccountLabel: 'Conta',
  bankAccountDigitLabel: 'Dígito',
  instructionHeader: isCancel ? 'Cancelamento' : 'Troca e devolução',
  instructionTitle: isCancel ? 'Recebemos seu cancelamento' : 'Recebemos sua solicitação',
  instructionBody:
    'Enviamos os próximos passos para o seu e-mail. Você também pode acompanhar tudo em meus pedidos.',
  messageErrorTitle: 'não deu certo',
  messageErrorBody: 'sua solicitação não foi enviada. Tente novamente em alguns minutos.',
})

const reason = (label: string, place: number) => ({
  label,
  causeId: `C${place + 1}`,
  reasonId: `R${place + 1}`,
})
const cancelReasons = [
  'Comprei por engano',
  'Encontrei um preço melhor',
  'A entrega vai demorar',
  'Mudei de ideia',
].map(reason)
const returnReasons = [
  'Chegou com defeito',
  'Chegou outro produto',
  'Não serviu',
  'Faltam peças',
  'Mudei de ideia',
].map(reason)

const banks = [
  ['001', 'Banco Aurora'],
  ['512', 'Banco do Planalto'],
  ['533', 'Itaguaré'],
  ['547', 'Cooperativa Bom Vizinho'],
  ['561', 'Banco Litoral'],
  ['578', 'Poupança Ipê'],
  ['604', 'Banco Jequitibá'],
  ['619', 'Crédito Sertão'],
  ['633', 'Banco Maritaca'],
  ['650', 'Banco Serra Verde'],
].map(([bankId, name]) => ({ id: bankId, bankId, label: `${bankId} ~${name}~` }))
