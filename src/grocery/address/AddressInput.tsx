import { View } from 'react-native'
import { TextField } from '../../design_kit'
import { Typography } from '../ui/Typography'

/** A field of the address form. A mask of digits brings their keyboard. */
export const AddressInput = ({
  label,
  mask,
  value = '',
  fault,
  testID,
  onChange,
  onBlur,
}: AddressInputProps) => (
  <View>
    <Typography fontSize="label" color={fault ? 'error' : 'darkerGrey'}>
      {label}
    </Typography>
    <TextField
      accessibilityLabel={label}
      testID={testID}
      value={value}
      maskInput={mask}
      keyboardType={mask ? 'number-pad' : 'default'}
      autoCapitalize="words"
      variant={fault ? 'error' : 'default'}
      hint={fault ?? null}
      onChangeText={onChange}
      onBlur={onBlur}
      style={{ paddingLeft: 0 }}
    />
  </View>
)
export type AddressInputProps = {
  label: string
  mask?: string
  value?: string
  /** What is wrong with the value. */
  fault?: string
  testID: string
  onChange: (text: string) => void
  onBlur: () => void
}
