/*
 * Covers the loading view with a question that SwalComponent draws directly. It doesn't go through
 * ask, since the DialogHost that draws asked dialogs is mounted only once the grocery is open.
 */
import { View, type ViewStyle } from 'react-native'
import { NativeBridge } from '../../core/shell'
import { FullDialog } from '../../design_kit'
import { SwalComponent } from '../dialogs/SwalComponent'
import { groceryTheme } from '../ui/groceryTheme'

/** Shows when the partner doesn't let the customer in. */
export function LoginFailedDialog({ onRetry }: { onRetry: () => void }) {
  // Closing the dialog and pressing Fechar both leave the grocery, as only the loading view lies
  // behind.
  const leave = () => NativeBridge.Navigation.closeShellContainer()
  return (
    <FullDialog aria-label={title} transparent onClose={leave}>
      <View style={ground}>
        <SwalComponent
          title={title}
          text="Verifique sua conexão com a internet e tente novamente."
          okButtonText="Tentar novamente"
          showCancelButton
          cancelButtonText="Fechar"
          onConfirm={onRetry}
          onDismiss={leave}
        />
      </View>
    </FullDialog>
  )
}

const title = 'Não foi possível entrar no mercado'
const ground: ViewStyle = {
  flex: 1,
  justifyContent: 'center',
  backgroundColor: groceryTheme.colors.backdrop,
}
