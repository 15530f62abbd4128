import { Text, Title } from '../../design_kit'
import type { DialogProps } from '../shared/DialogProps'
import { InfoSheet } from '../shared/InfoSheet'

/** Which products count as used, and what to know of them. */
export const UsedProductSheet = (dialog: DialogProps) => (
  <InfoSheet name="Produtos usados" {...dialog}>
    <Title spacing={null}>{'Quais produtos entram na categoria de "usados"?'}</Title>
    <Text size="sm">
      Produtos usados, seminovos, reembalados ou danificados pelo transporte. Todos os produtos foram
      testados, reconfigurados, higienizados e funcionam perfeitamente.
    </Text>
    <Title spacing={null}>O que você deve saber sobre o seu produto usado:</Title>
    <Text size="sm">
      Os produtos podem não estar com a embalagem e/ou acessórios originais. Podem também estar amassados, com
      marcas, manchas, riscos ou sinais de uso. Você deve ler a descrição completa do item pra entender melhor
      a condição do seu produto. Pode ficar tranquilo: todos os produtos possuem garantia legal, do próprio
      vendedor e de no mínimo 90 dias!
    </Text>
  </InfoSheet>
)
