import { Image } from 'react-native'
import { BrandManager } from '../../../core/brand'
import { surveyTexts } from '../texts'
import { Heading, Line, SlideFrame } from './SlideFrame'

/** Thanks, at the end of every road. */
export function MessageCard() {
  const { title, subtitle } = surveyTexts[BrandManager.brand].message
  return (
    <SlideFrame>
      {BrandManager.isTeka && <Image source={assets.checkNps} style={{ width: 64, height: 64 }} />}
      <Heading>{title}</Heading>
      <Line>{subtitle}</Line>
    </SlideFrame>
  )
}
