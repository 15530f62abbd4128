import { Separator } from '../../design_kit'
import { navigate } from '../store/navigation'
import { usePageDispatch } from '../store/usePageState'
import { ArrowLinkRow } from '../shared/ArrowLinkRow'
import { BrandLabel } from '../shared/BrandLabel'

/** Links to all questions about a product. */
export function MoreQuestionsLink({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  const open = () => dispatch(navigate('perguntas', { title: 'Perguntas', id: productId }))
  return (
    <>
      <Separator spacing={null} />
      <ArrowLinkRow separator={false} spacing={null} spacingBottom="xs" onPress={open}>
        <BrandLabel strong>Ver mais perguntas</BrandLabel>
      </ArrowLinkRow>
    </>
  )
}
