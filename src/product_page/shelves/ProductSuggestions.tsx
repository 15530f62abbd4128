import type { BrandKey } from '../../core/brand'
import { Card, Link, Title, Wrapper } from '../../design_kit'
import { useBrand, useConfiguration } from '../store/pageHooks'
import { useProduct } from '../store/productHooks'
import { usePageState } from '../store/usePageState'
import { searchPage } from './searchPage'

/** What others search for among products of the same category. */
export function ProductSuggestions({ productId }: { productId: string }) {
  const isAbove = titlesAbove[useBrand()]
  const { domain } = useConfiguration()
  const category = useProduct(productId)?.category.id ?? ''
  const suggestions = usePageState(({ entities }) => entities.suggestions[category]?.result)
  if (!suggestions?.length) return null
  const title = (
    <Title size={isAbove ? 'md' : 'sm'} style={isAbove && { marginLeft: 15 }}>
      Sugestão de Produtos
    </Title>
  )
  return (
    <>
      {isAbove && title}
      <Card variant="primary">
        {!isAbove && title}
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

/** Whether the title stands above the card, larger, or within. */
const titlesAbove: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: false, vrun: false }
