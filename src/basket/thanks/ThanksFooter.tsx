/*
 * Closes the confirmation page with up to two links, both opened as deep links. Each part appears
 * only if its link is there, while the heading is always shown. The component holds no state;
 * ThanksPage passes it the links, where one that comes with the order takes precedence over the
 * configured one.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import { openDeepLink } from '../navigation/openers'
import { Text } from '../theme/Text'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { BrandButton } from '../views/BrandButton'

/** Links to the terms of purchase, and to a survey about the order. */
export const ThanksFooter = ({ termsDeepLink, ebitLink }: { termsDeepLink?: string; ebitLink?: string }) => (
  <View style={column}>
    <Text style={[words, { fontWeight: 'bold' }]}>dúvidas e sugestões</Text>
    {termsDeepLink && (
      <View>
        <Text style={words}>leia os termos e condições de compra e venda.</Text>
        <LoadingWrapper onPress={() => void openDeepLink(termsDeepLink)} style={link}>
          <Text style={[words, { color: '#e60014' }]}>ver termos e condições</Text>
        </LoadingWrapper>
      </View>
    )}
    {ebitLink && (
      <>
        <Text style={words}>o que você achou dessa compra? responda e ajude a melhorar o e-commerce.</Text>
        <View style={row}>
          <Svg image="icon-smile" width={60} height={60} fill="#666" />
          <View style={{ flex: 1 }}>
            <BrandButton
              secondary
              label="responder"
              onPress={() => void openDeepLink(ebitLink)}
              style={{ marginBottom: 0 }}
            />
          </View>
        </View>
      </>
    )}
  </View>
)

const column: ViewStyle = { gap: 8, padding: 12, paddingBottom: 32, backgroundColor: '#f1f1f1' }
/**
 * The minimum height gives the link a larger area to press than its single text line of 20 points,
 * and the text is centred within it.
 */
const link: ViewStyle = { minHeight: 44, justifyContent: 'center' }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', columnGap: 16 }
/**
 * Shared base for the texts here; bold or red is added after it in a style array, where later
 * entries win.
 */
const words: TextStyle = { fontSize: 14, lineHeight: 20 }
