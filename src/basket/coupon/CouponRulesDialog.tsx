/*
 * Shows two texts in one dialog, one at a time. The page state picks the heading, the content and
 * what the close button does, and turnTo is the one way to change it. The link to the terms
 * appears once the rules have loaded, and only if there are terms.
 */
import { useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { WebPage } from '../../platform/WebPage'
import { byPhone } from '../theme/byPhone'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { ModalCloseButton } from '../views/dialogs/ModalCloseButton'

/** The rules of the coupons, with a link to the terms. Closing the terms leads back to the rules. */
export function CouponRulesDialog({ rules = '', terms = '', onClose }: CouponRulesDialogProps) {
  const [page, setPage] = useState<'rules' | 'terms'>('rules')
  const [isLoaded, setLoaded] = useState(false)
  // Both states change together because the key on WebPage mounts a new one for each page, which
  // has to load its text again. Without the reset, the link would already show on the way back
  // from the terms, before the rules have reappeared.
  function turnTo(next: 'rules' | 'terms') {
    setLoaded(false)
    setPage(next)
  }
  // The close button calls onClose on the rules page alone, so a customer who reads the terms
  // needs two presses to leave the dialog.
  const isTerms = page === 'terms'
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <ModalCloseButton onCloseModal={isTerms ? () => turnTo('rules') : onClose} top={byPhone(5, 20, 60)} />
      <Text accessibilityRole="header" style={title}>
        {isTerms ? 'Termos e condições' : 'Regras'}
      </Text>
      <WebPage
        key={page}
        content={isTerms ? terms : rules}
        onLoad={() => setLoaded(true)}
        style={{ flex: 1, marginTop: 10 }}
      />
      {!isTerms && isLoaded && terms && (
        <LoadingWrapper onPress={() => turnTo('terms')} style={link}>
          <Text style={{ fontSize: 14, color: '#e60014' }}>Abrir termos e condições do serviço</Text>
        </LoadingWrapper>
      )}
    </View>
  )
}
type CouponRulesDialogProps = { rules?: string; terms?: string; onClose: () => void }

const title: TextStyle = {
  paddingHorizontal: 16,
  paddingBottom: 10,
  fontSize: 18,
  fontWeight: 'bold',
  borderBottomWidth: 1,
  borderBottomColor: '#e5e5e5',
}
const link: ViewStyle = { minHeight: 50, alignItems: 'center', justifyContent: 'center' }
