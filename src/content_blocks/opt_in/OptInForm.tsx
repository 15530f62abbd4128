/*
 * Draws the sign-up fields, the button and the link to the policy. The values, their setters and
 * submit come from the caller, so the form keeps no input of its own. With an mgmEventId a second
 * field appears and the return key of the first leads there instead of submitting.
 */
import { useRef } from 'react'
import { TextInput, View, type TextInputProps, type TextStyle, type ViewStyle } from 'react-native'
import { brandFont, Text } from '../../brand_views'
import type { BlockConfigs } from '../../content_engine'
import { BrandManager } from '../../core/brand'
import { useOpener } from '../../core/links'
import { Touchable } from '../../design_kit'
import { ContentButton } from '../media/ContentButton'
import type { SignUp } from './useSignUp'

/** The customer's address, that of a friend where the page invites one, and the way to the privacy policy. */
export function OptInForm({ component, color, configs, isBusy, ...form }: OptInFormProps) {
  const { email, friend, setEmail, setFriend, submit } = form
  const { urlPolitica, mgmEventId } = component
  const open = useOpener(configs)
  // Filled while the friend's field is mounted. The first field then uses 'submit', which doesn't
  // blur it, so the keyboard can stay up while the focus moves on.
  const friendField = useRef<TextInput>(null)
  const { button, buttonText } = BrandManager.buttons.primary
  // While busy, the form stays mounted but is hidden from sight, touch and screen readers, so it
  // keeps its room in the layout.
  return (
    <View aria-hidden={isBusy} style={[column, isBusy && away]}>
      <AddressField
        placeholder="E-mail"
        value={email}
        onChangeText={setEmail}
        submitBehavior={mgmEventId ? 'submit' : 'blurAndSubmit'}
        onSubmitEditing={() => (mgmEventId ? friendField.current?.focus() : submit())}
      />
      {mgmEventId && (
        <AddressField
          ref={friendField}
          placeholder="E-mail do seu amigo"
          value={friend}
          onChangeText={setFriend}
          onSubmitEditing={submit}
        />
      )}
      <ContentButton title="cadastrar" onPress={submit} style={button} titleStyle={buttonText} />
      <Touchable
        accessibilityRole="link"
        onPress={() => urlPolitica && open({ link: urlPolitica })}
        style={policy}
      >
        <Text style={[underlined, { color }]}>política de privacidade</Text>
      </Touchable>
    </View>
  )
}
/**
 * The phase is left out of the sign-up's state; the form learns just whether it is busy.
 */
type OptInFormProps = Omit<SignUp, 'phase'> & {
  component: Partial<Record<string, string>>
  color: string
  configs?: BlockConfigs
  isBusy: boolean
}

/**
 * The props are spread after the defaults, so a caller can replace those, but before the style,
 * which therefore stays the same for both fields. The placeholder doubles as the accessible name,
 * which remains once text covers it.
 */
const AddressField = (props: TextInputProps & { ref?: React.Ref<TextInput> }) => (
  <TextInput
    allowFontScaling={false}
    underlineColorAndroid="transparent"
    accessibilityLabel={props.placeholder}
    placeholderTextColor="#767676"
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    returnKeyType="send"
    {...props}
    style={[brandFont(), field]}
  />
)

const column: ViewStyle = { gap: 12 }
const away: ViewStyle = { opacity: 0, pointerEvents: 'none' }
const field: TextStyle = {
  height: 44,
  paddingHorizontal: 12,
  borderWidth: 1,
  borderColor: '#ccc',
  borderRadius: 3,
  backgroundColor: 'white',
  color: '#333',
  fontSize: 16,
}
/**
 * The minimum height gives the single line of text a larger area to press.
 */
const policy: ViewStyle = {
  alignSelf: 'center',
  minHeight: 36,
  paddingHorizontal: 12,
  justifyContent: 'center',
}
const underlined: TextStyle = { textDecorationLine: 'underline', fontSize: 14 }
