import { Placeholder } from '../../brand_views'
import { useOpener } from '../../core/links'
import { useBrand } from '../store/pageHooks'

/** Shown for a product that the shop no longer has, with a link to similar products or the home screen. */
export function MissingProduct({ place }: MissingProductProps) {
  const brand = useBrand()
  const open = useOpener()
  const path = place.replace(/^\/+/, '')
  return (
    <Placeholder
      icon="icon-search"
      title="Produto não encontrado"
      message="Parece que ele não está mais na loja"
      action={path ? 'ver parecidos' : 'ir para o início'}
      onRetry={() => open({ deeplink: `${brand}://${path ? `navigation/${path}` : 'home'}` })}
    />
  )
}
/** `place` is the path of the page that replaces the product's. */
type MissingProductProps = { place: string }
