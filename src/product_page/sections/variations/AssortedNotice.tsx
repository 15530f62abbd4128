import { Alert } from '../../../design_kit'

/** Tells that model and colour are left to chance. */
export const AssortedNotice = () => (
  <Alert variant="info">
    Este é um produto sortido. O modelo e a cor podem variar de acordo com o estoque da loja escolhida.
  </Alert>
)
