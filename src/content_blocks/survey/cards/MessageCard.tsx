/*
 * Shows the brand's closing words, with a picture above them for teka; it takes no survey, as its
 * texts do not depend on the score or the answer.
 */
import { Image } from 'react-native'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { surveyTexts } from '../texts'
import { Heading, Line, SlideFrame } from './SlideFrame'

/** Thanks, at the end of every road. */
export function MessageCard() {
  const { title, subtitle } = surveyTexts[BrandManager.brand].message
  return (
    <SlideFrame>
      {hasPicture[BrandManager.brand] && <Image source={assets.checkNps} style={{ width: 64, height: 64 }} />}
      <Heading>{title}</Heading>
      <Line>{subtitle}</Line>
    </SlideFrame>
  )
}
/**
 * A brand with `false` gets no gap either, since the image is then not drawn at all.
 */
const hasPicture: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: false, vrun: false }
