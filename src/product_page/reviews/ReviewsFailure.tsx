import { Button, Text } from '../../design_kit'
import { usePageDispatch } from '../store/usePageState'
import { Panel } from '../shared/Panel'
import { fetchReviews } from './fetchReviews'

/** Shown when the reviews failed to load. */
export function ReviewsFailure({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  return (
    <Panel style={{ gap: 10 }}>
      <Text>Não foi possível carregar as avaliações.</Text>
      <Button size="sm" value="Tentar novamente" onPress={() => dispatch(fetchReviews(productId))} />
    </Panel>
  )
}
