import { Card, Link, Title, Wrapper } from '../../design_kit'
import { useBrand, useConfiguration } from '../store/pageHooks'
import { useProduct } from '../store/productHooks'
import { usePageState } from '../store/usePageState'
import { searchPage } from './searchPage'

/** What others search for among products of the same category. */
export function ProductSuggestions({ productId }: { productId: string }) {
  const isTeka = useBrand() === 'teka'
  const { domain } = useConfiguration()
  const category = useProduct(productId)?.category.id ?? ''
  const suggestions = usePageState(({ entities }) => entities.suggestions[category]?.result)
  if (!suggestions?.length) return null
  const title = (
    <Title size={isTeka ? 'md' : 'sm'} style={isTeka && { marginLeft: 15 }}>
      Sugestão de Produtos
    </Title>
  )
  return (
    <>
      {isTeka && title}
      <Card variant="primary">
        {!isTeka && title}
        <Wrapper horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: 15 }}>
          {suggestions.map(({ title: name, text }) => (
            <Link key={name} href={searchPage(domain, text)}>
              {text}
            </Link>
          ))}
        </Wrapper>
      </Card>
    </>
  )
}
