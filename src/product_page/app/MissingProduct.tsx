import { Placeholder } from '../../brand_views'
import { openDeeplink } from '../../core/links'
import { useBrand } from '../store/pageHooks'

/** What shows in place of a product that the shop no longer has, with the way to what lay beside it. */
export function MissingProduct({ place, onRetry }: MissingProductProps) {
  const brand = useBrand()
  const path = place.replace(/^\/+/, '')
  return (
    <Placeholder
      title="Produto não encontrado"
      message="Parece que ele não está mais na loja"
      action="ver outros produtos"
      onRetry={() => void openDeeplink(`${brand}://${path ? `navigation/${path}` : 'home'}`)}
      other={{ text: 'tentar novamente', onPress: onRetry }}
    />
  )
}
type MissingProductProps = {
  /** The path of the page that takes its place. */
  place: string
  onRetry: () => void
}
