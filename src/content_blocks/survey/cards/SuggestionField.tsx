/*
 * Draws the text field of the low score slide. The survey owns the text: each change goes to
 * `write` and comes back as `suggestion`, so a button beside the field sends the same words.
 */
import { TextInput, type TextStyle } from 'react-native'
import { brandFont } from '../../../brand_views'
import { BrandManager, type BrandKey } from '../../../core/brand'
import type { Survey } from '../useSurvey'

/** Where customers write what could be better. The keyboard sends it. */
export function SuggestionField({ survey, placeholder }: SuggestionFieldProps) {
  const { brand, colors, font } = BrandManager
  return (
    <TextInput
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      placeholderTextColor={colors.darkGray}
      value={survey.suggestion}
      onChangeText={survey.write}
      returnKeyType="send"
      onSubmitEditing={survey.sendSuggestion}
      style={[
        field,
        brandFont(),
        { fontSize: font.size.lg, color: colors.darkerGray, borderColor: colors.lightGray },
        { backgroundColor: grounds[brand] },
      ]}
    />
  )
}
type SuggestionFieldProps = { survey: Survey; placeholder: string }

/**
 * As wide as the buttons that may stand below it.
 */
const field: TextStyle = { width: '90%', height: 44, paddingHorizontal: 12, borderWidth: 1, borderRadius: 6 }
/**
 * The field contrasts with its slide: pilo's slides are grey and get a white field, the others are
 * white and get a grey one.
 */
const grounds: Record<BrandKey, string> = { ovra: '#e9e9e9', teka: '#e9e9e9', pilo: 'white', vrun: '#e9e9e9' }
