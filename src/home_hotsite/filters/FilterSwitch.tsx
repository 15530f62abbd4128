import { Switch } from 'react-native'
import { BrandManager } from '../../core/brand'
import { whiteThumb } from '../../platform/whiteThumb'

/** The platform's switch in the brand's colour. */
export function FilterSwitch({ label, isOn, onChange }: FilterSwitchProps) {
  return (
    <Switch
      {...whiteThumb}
      accessibilityLabel={label}
      value={isOn}
      onValueChange={onChange}
      trackColor={{ true: BrandManager.colors.primary, false: '#ccc' }}
    />
  )
}
type FilterSwitchProps = { label?: string; isOn: boolean; onChange: (isOn: boolean) => void }
