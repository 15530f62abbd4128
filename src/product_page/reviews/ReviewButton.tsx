import { Button, type ButtonProps } from '../../design_kit'
import { navigate } from '../store/navigation'
import { useFeature } from '../store/pageHooks'
import { usePageDispatch } from '../store/usePageState'

/** Opens the form for a review. */
export function ReviewButton({ productId, value = 'Avaliar', ...button }: ReviewButtonProps) {
  const dispatch = usePageDispatch()
  const isOn = useFeature('submitReview')
  if (!isOn) return null
  const open = () => dispatch(navigate('avaliacao', { id: productId }))
  return <Button size="sm" {...button} value={value} onPress={open} />
}
type ReviewButtonProps = Omit<ButtonProps, 'onPress'> & { productId: string }
