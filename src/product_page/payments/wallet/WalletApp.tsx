import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Button, Separator, View } from '../../../design_kit'
import { useConfiguration } from '../../store/pageHooks'

/** Links that open the order in the wallet's app, or the page to download it. */
export function WalletApp({ link, cashback, onLeave }: WalletAppProps) {
  const { endpoints, brandNameLower } = useConfiguration()
  return (
    <>
      {cashback}
      <Separator />
      <View style={buttons}>
        <Button
          variant="primary"
          fullWidth
          value="já tenho o app, quero pagar"
          href={link}
          onPress={onLeave}
        />
        <Button
          fullWidth
          value="não tenho o app, baixar agora"
          href={`${endpoints.tessik}/publication/desktop/ivu-download/${brandNameLower}`}
          onPress={onLeave}
        />
      </View>
    </>
  )
}
type WalletAppProps = { link: string; cashback: ReactNode; onLeave: () => void }

const buttons: ViewStyle = { gap: 10 }
