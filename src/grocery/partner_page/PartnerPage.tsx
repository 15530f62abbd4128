import { useState, type Ref } from 'react'
import { ActivityIndicator, KeyboardAvoidingView, View, type ViewStyle } from 'react-native'
import { osName } from '../../platform/os'
import { WebPage, type WebPageHandle, type WebPageProps } from '../../platform/WebPage'
import { useGroceryConfig } from '../api/groceryConfig'
import { groceryTheme } from '../ui/groceryTheme'
import { readMessage, type PartnerMessage } from './partnerMessage'

/** A page of the partner's site. It may lead to other sites, but only the partner's is heard. */
export function PartnerPage({ address, onMessage, mayOpen = everywhere, ...props }: PartnerPageProps) {
  const { hidesWhileLoading = false, ...page } = props
  const { BASE_URL } = useGroceryConfig()
  const [isLoading, setIsLoading] = useState(true)
  return (
    <KeyboardAvoidingView
      enabled={osName === 'ios'}
      behavior="padding"
      keyboardVerticalOffset={20}
      style={frame}
    >
      <WebPage
        {...page}
        src={address}
        site={BASE_URL}
        mayOpen={mayOpen}
        onLoading={setIsLoading}
        onMessage={(text) => {
          const message = readMessage(text)
          if (message) onMessage(message)
        }}
        style={{ flex: 1 }}
      />
      {isLoading && (
        <View aria-busy style={[cover, hidesWhileLoading ? white : through]}>
          <ActivityIndicator size="large" color={groceryTheme.colors.primary} />
        </View>
      )}
    </KeyboardAvoidingView>
  )
}
type PartnerPageProps = Pick<WebPageProps, 'script' | 'onCanGoBack'> & {
  ref?: Ref<WebPageHandle>
  address: string
  onMessage: (message: PartnerMessage) => void
  /** Asked before the page leads to another address. */
  mayOpen?: (address: string) => boolean
  hidesWhileLoading?: boolean
}

const everywhere = () => true

const frame: ViewStyle = { flex: 1 }
const cover: ViewStyle = {
  position: 'absolute',
  inset: 0,
  alignItems: 'center',
  justifyContent: 'center',
}
const white: ViewStyle = { backgroundColor: 'white' }
const through: ViewStyle = { pointerEvents: 'none' }
