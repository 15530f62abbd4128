import type { ViewStyle } from 'react-native'
import { useOpener } from '../../core/links'
import { Text, Touchable, View } from '../../design_kit'
import type { PartCategory } from '../../vertical_widgets'
import { useGaragePage } from '../GarageContext'
import { keep } from '../useGarageState'
import { categoryPicture } from './categoryPicture'
import { GaragePicture } from './GaragePicture'

/** Categories, three to a row; their pages speak of the chosen vehicle. */
export function CategoryGrid({ items }: { items: readonly PartCategory[] }) {
  const { selected } = useGaragePage()
  const open = useOpener()
  function press({ link }: PartCategory) {
    if (selected) keep(selected)
    open({ deeplink: `ovra://navigation/${link?.replace(/^\/+/, '')}` })
  }
  return (
    <View inline style={{ flexWrap: 'wrap' }}>
      {items.map((category, index) => (
        <View key={category.title} style={[cell, index % 3 === 0 && { borderLeftWidth: 1 }]}>
          <Touchable accessibilityRole="link" onPress={() => press(category)} style={item}>
            <View style={picture}>
              <GaragePicture src={`categories/${categoryPicture(category.title)}`} height={70} />
            </View>
            <Text size="xs" textAlign="center">
              {category.title}
            </Text>
          </Touchable>
        </View>
      ))}
    </View>
  )
}

const cell: ViewStyle = { width: '33.3%', borderRightWidth: 1, borderColor: '#e5e5e5' }
const item: ViewStyle = { paddingVertical: 10, paddingHorizontal: 3 }
const picture: ViewStyle = { height: 95, paddingTop: 10, paddingHorizontal: 15 }
