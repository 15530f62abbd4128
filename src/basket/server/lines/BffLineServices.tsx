import { useState } from 'react'
import type { TextStyle, ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { getLocale } from '../../texts/getLocale'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'
import { TurningArrow } from '../../views/TurningArrow'
import type { BffLineService } from './linePayload'
import { ServiceRow } from './ServiceRow'

/** The warranties and services available for a line, in a list that opens and closes. */
export function BffLineServices({ services, lineId, productSku, productName }: BffLineServicesProps) {
  const [isOpen, setOpen] = useState(false)
  const { avaibleServices } = getLocale()
  return (
    <>
      <LoadingWrapper
        accessibilityLabel={`${avaibleServices}: ${productName}`}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={header}
      >
        <Text style={title}>{avaibleServices}</Text>
        <TurningArrow isUp={isOpen} />
      </LoadingWrapper>
      {isOpen && (
        <FadeIn visible delay={250} duration={250} rise={-25} style={list}>
          {services.map((service) => (
            <ServiceRow
              key={`${service.id} ${service.optionId}`}
              service={service}
              lineId={lineId}
              productSku={productSku}
            />
          ))}
        </FadeIn>
      )}
    </>
  )
}
type BffLineServicesProps = {
  services: BffLineService[]
  lineId?: string
  productSku?: string
  productName: string
}

const rule = { borderTopWidth: 1, borderTopColor: '#e5e5e5' }
const header: ViewStyle = {
  ...rule,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 44,
  marginHorizontal: 12,
}
const title: TextStyle = { flex: 1, fontSize: 14 }
const list: ViewStyle = { ...rule, marginHorizontal: 12, paddingVertical: 4 }
