/*
 * Draws one arrow image for both directions, changing its turn, colour and spoken texts with
 * iconPrice.
 */
import { Svg } from '../../icons/Svg'
import { useTheme } from '../../theme/theme'
import type { CardProps } from '../ProductCardProps'

/** Says whether the price went up or down. */
export function PriceArrow({ iconPrice }: Pick<CardProps, 'iconPrice'>) {
  const { color, brand } = useTheme()
  if (!iconPrice) return null
  // Whatever isn't 'up' counts as down. A rise is shown in the error colour and turned by 180
  // degrees, a fall in the success colour and unturned.
  const isUp = iconPrice === 'up'
  return (
    <Svg
      image="icon-arrow-discount"
      width={15}
      height={15}
      fill={(isUp ? color.error : color.success).medium[brand]}
      rotate={isUp ? 180 : undefined}
      title={isUp ? 'Preço alto' : 'Preço baixo'}
      description={isUp ? 'O preço está mais alto' : 'O preço está mais baixo'}
    />
  )
}
