import { Fragment } from 'react'
import { View, type TextStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { Separator } from '../../../design_kit'

type Properties = NonNullable<ProductCellRecord['attributes']>[number]['properties']

export const TechnicalInformation = ({ properties }: { properties?: Properties }) => (
  <View style={{ paddingVertical: 12 }}>
    {(Array.isArray(properties) ? properties : []).map(({ name, value }, place) => (
      <Fragment key={place}>
        {place > 0 && <Separator />}
        <Text style={[text, { color: BrandManager.colors.primary }]}>{name}</Text>
        <Text style={text}>{value}</Text>
      </Fragment>
    ))}
  </View>
)

const text: TextStyle = { fontSize: 14, lineHeight: 20, color: '#333' }
