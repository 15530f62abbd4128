import { Placeholder } from '../../brand_views'
import { useOpener } from '../../core/links'
import { useBrand } from '../store/pageHooks'

/** What shows in place of a product that the shop no longer has, with the way to what lay beside it. */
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
/** With the path of the page that takes its place. */
type MissingProductProps = { place: string }
