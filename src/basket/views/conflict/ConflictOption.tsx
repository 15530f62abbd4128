/*
 * Shows one way to resolve the conflict as a single large radio button: a label, perhaps an
 * address, and the products. The outer LoadingWrapper takes the press and carries the radio role,
 * while the RadioOption inside is disabled and just draws the mark and label. That way a press on
 * a product selects the option too. The selection itself is held by the parent.
 */
import { Image, View, type ViewStyle } from 'react-native'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'
import { RadioOption } from '../RadioOption'

export type ConflictChoice = {
  label: string
  /** Follows the label in bold. */
  emphasis?: string
  /** Where the store is. */
  address?: string
  /**
   * Both fields may be missing, and products have no id here, so the list uses their position as
   * the key.
   */
  products: { image?: string; name?: string }[]
}

/** An option of the dialog, with the products that it keeps. */
export const ConflictOption = ({ isSelected, onSelect, ...choice }: ConflictOptionProps) => (
  <LoadingWrapper accessibilityRole="radio" aria-checked={isSelected} onPress={onSelect} style={box}>
    <RadioOption isSelected={isSelected} disabled justifyContent="flex-start">
      <Text style={{ flex: 1 }}>
        {choice.label}
        {choice.emphasis && <Text style={{ fontWeight: 'bold' }}> {choice.emphasis}</Text>}
      </Text>
    </RadioOption>
    {choice.address && (
      <Text style={{ marginLeft: 35, marginBottom: 8, fontSize: 13 }}>{choice.address}</Text>
    )}
    {choice.products.map((product, place) => (
      <ConflictProductItem key={place} {...product} />
    ))}
  </LoadingWrapper>
)
type ConflictOptionProps = ConflictChoice & { isSelected: boolean; onSelect: () => void }

/**
 * The frame has a fixed size, so the names stay aligned even where a product has no image.
 */
const ConflictProductItem = ({ image, name }: ConflictChoice['products'][number]) => (
  <View style={item}>
    <View style={frame}>
      <Image source={{ uri: image }} resizeMode="contain" style={{ width: 27, height: 27 }} />
    </View>
    <Text numberOfLines={1} style={{ flex: 1, fontSize: 13 }}>
      {name}
    </Text>
  </View>
)

const box: ViewStyle = { paddingBottom: 10, borderBottomWidth: 1, borderColor: '#0000001a' }
/**
 * The left margin of 35 is the radio mark's width of 20 plus its right margin of 15, so the
 * products start below the label, as the address does.
 */
const item: ViewStyle = { flexDirection: 'row', alignItems: 'center', marginLeft: 35, marginBottom: 8 }
const frame: ViewStyle = {
  width: 35,
  height: 35,
  alignItems: 'center',
  justifyContent: 'center',
  marginRight: 10,
  borderWidth: 1,
  borderColor: '#e5e5e5',
  borderRadius: 4,
}
