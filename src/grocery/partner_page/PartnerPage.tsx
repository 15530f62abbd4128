/*
 * Shows one page of the partner's site inside a keyboard-aware frame, with a loading cover over it
 * and a retry view in its place when it fails. The address goes down to `WebPage`; loading,
 * failure and history news come back through callbacks. Posted text passes through `readMessage`
 * first, so the owner only gets messages that could be read.
 */
import { useState, type Ref } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Placeholder } from '../../brand_views'
import { Loading } from '../../design_kit'
import { AboveKeyboard } from '../../platform/AboveKeyboard'
import { WebPage, type WebPageHandle, type WebPageProps } from '../../platform/WebPage'
import { useGroceryConfig } from '../api/groceryConfig'
import { groceryTheme } from '../ui/groceryTheme'
import { readMessage, type PartnerMessage } from './partnerMessage'

/** A page of the partner's site. Links may lead to other sites, but only messages from the partner's count. */
export function PartnerPage({ address, onMessage, mayOpen = everywhere, ...props }: PartnerPageProps) {
  const { hidesWhileLoading = false, onBack, onCanGoBack, ...page } = props
  const { BASE_URL } = useGroceryConfig()
  const [isLoading, setIsLoading] = useState(true)
  const [isFailed, setIsFailed] = useState(false)
  // The web view is about to be replaced by the placeholder, so its history goes with it. Telling
  // the owner so makes its back key leave the screen instead of stepping back in a page that is
  // gone.
  function fail() {
    setIsFailed(true)
    onCanGoBack(false)
  }
  // This takes `WebPage` out of the tree. A retry only clears the flag, which mounts a new web
  // view and so loads `address` afresh.
  if (isFailed)
    return <Placeholder onRetry={() => setIsFailed(false)} other={{ text: 'voltar', onPress: onBack }} />
  return (
    <AboveKeyboard>
      <WebPage
        {...page}
        src={address}
        site={BASE_URL}
        mayOpen={mayOpen}
        mixedContentMode="compatibility"
        onLoading={setIsLoading}
        onCanGoBack={onCanGoBack}
        onFailure={fail}
        onMessage={(text) => {
          const message = readMessage(text)
          if (message) onMessage(message)
        }}
        style={{ flex: 1 }}
      />
      {isLoading && (
        <View aria-busy style={[cover, hidesWhileLoading ? white : through]}>
          <Loading size="lg" color={groceryTheme.colors.primary} />
        </View>
      )}
    </AboveKeyboard>
  )
}
type PartnerPageProps = Pick<WebPageProps, 'script'> & {
  ref?: Ref<WebPageHandle>
  address: string
  onMessage: (message: PartnerMessage) => void
  /** Asked before the page leads to another address. */
  mayOpen?: (address: string) => boolean
  hidesWhileLoading?: boolean
  onCanGoBack: (canGoBack: boolean) => void
  /** Leaves a page that failed to load. */
  onBack: () => void
}

const everywhere = () => true

const cover: ViewStyle = {
  position: 'absolute',
  inset: 0,
  alignItems: 'center',
  justifyContent: 'center',
}
const white: ViewStyle = { backgroundColor: 'white' }
/**
 * Touches pass through the spinner to the page beneath, so a page that is still loading can
 * already be used.
 */
const through: ViewStyle = { pointerEvents: 'none' }
