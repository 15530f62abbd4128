/*
 * Supplies the Portuguese phrases from which reviews can be put together. General titles, openings
 * and endings are grouped by satisfaction, opinions about the product itself are grouped by topic,
 * and nicknames stand apart. Each group is written as one long string and cut at the bars when the
 * module loads, so importers see ordinary arrays. Nothing here picks or joins phrases. Changing
 * the length or order of a list can change which phrase a given index or seed leads to, and with
 * it the text of existing sample reviews.
 */
import type { Topic } from '../catalogue/topics'

/**
 * Openings and endings may contain empty strings, so code that joins the parts has to cope with a
 * missing one. Titles have none in any of the three groups, which matters because a review with an
 * empty title would not pass the form's own check.
 */
type Words = { titles: string[]; openings: string[]; endings: string[] }
/**
 * Cuts exactly at each bar and trims nothing, so "a||b" gives "a", an empty string and "b". A
 * doubled bar is therefore deliberate data, while a bar at the start or end would add an empty
 * phrase by accident. A phrase can't contain a bar itself. This constant has to stay above the
 * lists that use it, because they call it while the module loads and would otherwise throw.
 */
const list = (text: string) => text.split('|')

/** Phrases for reviews, by how satisfied the customer is. An empty one makes a review shorter. */
export const happy: Words = {
  titles: list(
    'Superou as expectativas|Recomendo muito!|Excelente|Amei!|Ótimo custo-benefício|Melhor compra do ano|Chegou antes do prazo|Muito bom mesmo|Perfeito|Vale cada centavo|Compraria de novo|Igual ao anúncio|Só elogios',
  ),
  openings: list(
    'Comprei com um pé atrás por causa do preço e me surpreendi.|Chegou dois dias antes do prazo e muito bem embalado.||É a segunda compra, a primeira foi para dar de presente.|Já comprei mais de uma vez e não tenho do que reclamar.|Pesquisei bastante antes de escolher e acertei.||Minha mãe pediu um igual depois de ver o meu.|Produto idêntico às fotos.|Comprei por indicação de uma amiga.|Estava na minha lista havia meses, esperei a promoção e valeu.',
  ),
  endings: list(
    'Recomendo sem medo.||Se estiver na dúvida, pode comprar.|Nota dez para o produto e para a entrega.||Vale muito a pena, ainda mais na promoção.|Já indiquei para a família toda.',
  ),
}

/**
 * Only the endings have an empty entry here, one of four, so a review built from this group keeps
 * its opening. The phrases weigh a good side against a bad one and avoid naming product features,
 * which lets them stand beside opinions on any topic.
 */
export const fair: Words = {
  titles: list(
    'Bom, mas pode melhorar|Atende|Razoável|Cumpre o que promete|Esperava um pouco mais|É ok|Na média',
  ),
  openings: list(
    'O produto é bom, mas a caixa chegou amassada.|Pelo preço está de bom tamanho.|Nada de especial, mas também não decepciona.|É um pouco diferente da foto.|Chegou no último dia do prazo.',
  ),
  endings: list(
    'Para o dia a dia resolve.||Se encontrar em oferta, compre.|Talvez eu escolha outro modelo da próxima vez.',
  ),
}

/**
 * One of the five openings and one of the five endings is empty. The phrases complain about
 * delivery, exchange, refund or a general mismatch, never about a feature that only some products
 * have. Those complaints belong in the second list of each topic below.
 */
export const unhappy: Words = {
  titles: list('Não gostei|Decepção|Não recomendo|Veio com problema|Esperava mais|Devolvi|Fuja'),
  openings: list(
    'Chegou com problema e precisei pedir a troca.|A entrega atrasou oito dias e ninguém avisou.||Bem diferente do que parece nas fotos.|Não serviu para o que eu precisava.',
  ),
  endings: list(
    'A troca foi rápida, pelo menos.|Pedi o dinheiro de volta.||Não compraria de novo.|Espero que melhorem.',
  ),
}

/**
 * Good opinions come first and bad ones second. Both are string arrays, so swapping them compiles
 * and would put praise where complaints are expected. Neither list has empty entries: each topic
 * has three to five good opinions and two bad ones, so a caller that wants several different bad
 * ones can't get more than two.
 */
type Opinions = [good: string[], bad: string[]]
/**
 * Turns two bar-separated strings into the pair, so for paper the result holds three good opinions
 * and two bad ones. The return type is needed: without it the array literal would be inferred as
 * string[][], which doesn't fit the tuple. Like list, it runs while the module loads and must stay
 * above details.
 */
const opinions = (good: string, bad: string): Opinions => [list(good), list(bad)]

/** Opinions about each kind of product. */
export const details: Record<Topic, Opinions> = {
  phone: opinions(
    'A bateria dura o dia inteiro e ainda sobra.|A tela é linda, dá para ler até no sol.|Rápido, não trava com vários aplicativos abertos.|As fotos saem ótimas, até de noite.|O desbloqueio é instantâneo.',
    'A bateria não chega ao fim da tarde.|Esquenta bastante quando carrega.',
  ),
  gadget: opinions(
    'Conectou de primeira, sem precisar de manual.|Acabamento bonito e resistente.|Funciona exatamente como prometido.|Levo na mochila todo dia e continua novo.|Fácil de configurar, em cinco minutos estava pronto.',
    'Perde a conexão de vez em quando.|O manual não explica quase nada.',
  ),
  screen: opinions(
    'A imagem é nítida e as cores são bem vivas.|Em dez minutos estava tudo pronto para usar.|As bordas são finas, parece bem maior.|Ótima para jogos e filmes, sem borrões.',
    'O som é baixo, precisei ligar uma caixa.|Os menus são lentos.',
  ),
  computer: opinions(
    'Liga em segundos e dá conta do trabalho e da faculdade.|Leve, levo na mochila todo dia.|O teclado é confortável e silencioso.|Aguenta dezenas de abas abertas.',
    'Fica lento com mais de três programas abertos.|A ventoinha faz barulho.',
  ),
  appliance: opinions(
    'Silencioso, nem percebo que está ligado.|Bonito e fácil de limpar.|Chegou sem um arranhão, os entregadores foram cuidadosos.|Gasta menos energia do que o antigo.',
    'Faz mais barulho do que o antigo.|Veio com um amassado na lateral.',
  ),
  kitchen: opinions(
    'Prático de usar e de lavar, não sai mais da bancada.|Fica tudo pronto em poucos minutos.|Já fiz várias receitas e todas deram certo.|O tamanho é ideal para a minha família de quatro pessoas.',
    'Difícil de limpar nos cantos.|Menor do que eu imaginava.',
  ),
  device: opinions(
    'Potente, faz o serviço na metade do tempo.|Leve e fácil de guardar.|Bem menos barulhento do que o meu antigo.|O cabo tem um bom tamanho.',
    'O cabo é curto demais.|Esquenta depois de alguns minutos.',
  ),
  seat: opinions(
    'Muito confortável e firme.|O tecido é macio e fácil de limpar.|Minhas costas agradecem.|Bonito ao vivo, até mais do que nas fotos.',
    'O tecido desfiou em poucas semanas.|Mais duro do que eu esperava.',
  ),
  furniture: opinions(
    'Montei em duas horas, o manual é claro.|Firme, não balança.|Ficou lindo, combina com tudo.|O acabamento é caprichado, sem rebarbas.',
    'Faltaram dois parafusos e alguns furos não batem.|Arranha com facilidade.',
  ),
  story: opinions(
    'Li em um fim de semana, não consegui largar.|Edição caprichada, com papel grosso e letras de bom tamanho.|Presente certeiro.|Já está na fila de leitura de todo mundo em casa.',
    'Demora a engrenar.|A capa chegou dobrada.',
  ),
  paper: opinions(
    'As folhas são grossas, a caneta não passa para o outro lado.|A capa é resistente e linda.|As divisórias ajudam muito na organização.',
    'A espiral entortou na mochila.|As folhas são finas.',
  ),
  care: opinions(
    'O cheiro é maravilhoso e dura o dia todo.|Senti diferença na primeira semana de uso.|Rende bastante, um pouquinho já basta.|Deixa tudo macio sem pesar.',
    'Irritou minha pele, que é sensível.|O cheiro some em uma hora.',
  ),
  makeup: opinions(
    'A cor é igual à da foto e dura até depois do almoço.|Desliza fácil e não resseca os lábios.|Pigmenta bem já na primeira passada.|Não transfere para a xícara.',
    'Precisei retocar toda hora.|A cor é mais escura do que na foto.',
  ),
  toy: opinions(
    'Minha filha de cinco anos não larga.|Material resistente, já caiu várias vezes e continua inteiro.|Diverte as crianças e os adultos também.|Foi o presente mais comemorado da festa.',
    'Quebrou no primeiro dia de brincadeira.|Menor do que eu imaginava.',
  ),
  sport: opinions(
    'Leve e resistente, já usei na chuva sem problema.|Ajudou muito a manter a rotina de exercícios.|Bom tamanho e acabamento reforçado.|Levei na última viagem e aprovei.',
    'A costura começou a soltar.|Mais pesado do que diz o anúncio.',
  ),
  clothes: opinions(
    'Confortável o dia inteiro.|Lavei três vezes e continua novo.|Tamanho fiel à tabela de medidas.|O caimento é perfeito.',
    'A forma é pequena, peça um número maior.|Desbotou na primeira lavagem.',
  ),
  accessory: opinions(
    'Acabamento impecável.|Combina com tudo, uso quase todo dia.|Parece muito mais caro do que é.|Veio em uma embalagem linda, pronta para presente.',
    'Riscou na primeira semana.|O material é frágil.',
  ),
  vehicle: opinions(
    'Serviu certinho.|A instalação levou menos de meia hora.|Fabricação recente, conferi na etiqueta.|Mais barato do que nas lojas daqui, e original.',
    'Não serviu para o meu modelo, confira antes de comprar.|Veio sem o certificado de garantia.',
  ),
  diaper: opinions(
    'Meu bebê dorme a noite toda sem vazar.|Não marca a pele e não deixa assadura.|Rende bem mais do que os pacotes do mercado.',
    'Vazou na primeira noite.|O tamanho é menor do que o da outra marca.',
  ),
  baby: opinions(
    'Fácil de usar com uma mão só.|Material macio e sem cheiro.|Simples de desmontar e lavar.|Meu bebê se adaptou no primeiro dia.',
    'Difícil de limpar.|Encaixa com dificuldade.',
  ),
  food: opinions(
    'Sabor ótimo e validade longa.|O aroma toma conta da casa.|Mais barato do que no supermercado aqui perto.|Bem equilibrado, agradou a todos.',
    'Chegou com a validade muito próxima.|Achei o sabor fraco.',
  ),
  cleaning: opinions(
    'Rende muito e o perfume fica na roupa por dias.|Tira mancha sem desbotar.|A embalagem dura quase dois meses aqui em casa.',
    'O perfume é forte demais.|A tampa veio vazando.',
  ),
  tool: opinions(
    'Tem força de sobra para os reparos de casa.|A maleta organiza tudo, não perco mais nada.|Bom peso na mão e ótimo acabamento.',
    'Faltou uma peça na maleta.|Espanou no primeiro parafuso.',
  ),
  pet: opinions(
    'Aprovado na hora pelo meu cachorro.|A minha gata, que é exigente, adorou.|Chega mais barato do que na loja do bairro.',
    'Minha gata nem chegou perto.|A embalagem veio aberta.',
  ),
  code: opinions(
    'O código chegou por e-mail em dois minutos.|Resgatei na hora, sem complicação.|Salvou o aniversário do meu sobrinho.',
    'O código demorou horas para chegar.|Não percebi que era só para uma região.',
  ),
}

/**
 * Display names for the authors of sample reviews, 31 in all and none of them empty, so a review
 * can always show one. They carry no customer id and are unrelated to the people who can log in. A
 * product with more than 31 reviews has to repeat some, so a nickname can't serve as a key for an
 * author.
 */
export const nicknames = list(
  'Ana Paula|Carlos M.|Juliana|Roberto S.|Fernanda Lima|Marcos|Patrícia|Dona Neide|Lucas R.|Camila|Thiago|Beatriz N.|Rafael|Simone|João Pedro|Vanessa|Eduardo K.|Larissa|Sérgio|Cláudia|Gustavo|Renata T.|Paulo Henrique|Mariana|Antônio|Priscila|Felipe|Sandra|Leandro|Aline|Zé Carlos',
)
