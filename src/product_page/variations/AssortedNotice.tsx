import { Alert } from '../../design_kit'
import { MoreLink } from '../shared/MoreLink'

/** Tells that the customer can't choose the product's model and colour. */
export const AssortedNotice = () => (
  <Alert variant="info" style={{ marginHorizontal: 15, marginBottom: 10 }}>
    Este é um produto sortido. O modelo e a cor podem variar de acordo com o estoque da loja escolhida.{' '}
    <MoreLink dialog="modal-assorted">saiba mais</MoreLink>
  </Alert>
)
