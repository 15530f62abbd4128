import { ScrollView, View, type ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { osName } from '../../../platform/os'
import { getLocale } from '../../texts/getLocale'
import { byPhone } from '../../theme/byPhone'
import { Text } from '../../theme/Text'
import { BrandButton } from '../BrandButton'
import { ModalCloseButton } from '../dialogs/ModalCloseButton'
import { ConflictOption, type ConflictChoice } from './ConflictOption'

/** Asks which products to keep if they can't be ordered together. The button works once an option is selected. */
export function ConflictDialog({ title, choices, chosen, ...dialog }: ConflictDialogProps) {
  return (
    <FadeIn visible delay={2000} rise={40} style={{ flex: 1 }}>
      <View style={[sheet, { paddingTop: byPhone(15, 30, 60), paddingBottom: byPhone(15, 15, 35) }]}>
        {osName === 'ios' && <ModalCloseButton onCloseModal={dialog.onClose} />}
        <Text accessibilityRole="header" style={{ fontSize: 18, fontWeight: 'bold', color: '#333' }}>
          {title}
        </Text>
        <ScrollView style={{ flex: 1, marginVertical: 10 }}>
          {choices.map((choice, place) => (
            <ConflictOption
              key={place}
              {...choice}
              isSelected={place === chosen}
              onSelect={() => dialog.onChoose(place)}
            />
          ))}
        </ScrollView>
        <BrandButton
          label={getLocale().continue}
          disabled={chosen === undefined}
          isLoading={dialog.isLeaving}
          onPress={dialog.onContinue}
        />
      </View>
    </FadeIn>
  )
}
type ConflictDialogProps = {
  title: string
  choices: ConflictChoice[]
  /** The index of the selected option. */
  chosen?: number
  onChoose: (place: number) => void
  onContinue: () => void
  /** On an iPhone, which has no back key, a close button calls it too. */
  onClose: () => void
  /** The choice is being sent. */
  isLeaving?: boolean
}

const sheet: ViewStyle = { flex: 1, paddingHorizontal: 15, backgroundColor: 'white' }
