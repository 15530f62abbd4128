import { useEffect, useId, type ComponentType } from 'react'
import { KeyboardAvoidingView, type ViewStyle } from 'react-native'
import { FullDialog, SafeAreaView } from '../../design_kit'
import { osName } from '../../platform/os'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { answerDialog, closeDialogs } from './ask'
import { BusyOverlay } from './BusyOverlay'
import type { DialogActions, DialogName, DialogProperties, OpenDialog } from './dialogRecords'
import { dialogActions } from './dialogsSlice'

export type DialogTable = { [Name in DialogName]: ComponentType<DialogProperties[Name] & DialogActions> }

/**
 * Draws the open dialogs over the screens; only the last one is visible. While a request is on its way, an overlay
 * covers them all, and they keep what was typed.
 */
export function DialogHost({ dialogs, onBack }: DialogHostProps) {
  const dispatch = useGroceryDispatch()
  const isBusy = useGrocery(({ app }) => app.pendingCount > 0)
  const open = useGrocery((state) => state.dialogs.open)
  const isShown = useIsNewestHost()
  const last = open.at(-1)
  if (!isShown) return null
  if (!last) return isBusy && <BusyOverlay />
  return (
    <FullDialog
      aria-label={titleOf(last)}
      transparent
      onClose={() => onBack(last.name) || dispatch(answerDialog(last.key))}
    >
      <KeyboardAvoidingView behavior={osName === 'ios' ? 'padding' : undefined} style={{ flex: 1 }}>
        {open.map(({ key, name, properties }) => {
          const Dialog = dialogs[name] as ComponentType<DialogActions>
          return (
            <SafeAreaView key={key} style={[layer, key !== last.key && covered]}>
              <Dialog
                {...properties}
                onConfirm={(typed) => dispatch(answerDialog(key, typed || true))}
                onDismiss={() => dispatch(answerDialog(key))}
              />
            </SafeAreaView>
          )
        })}
        {isBusy && <BusyOverlay blocks />}
      </KeyboardAvoidingView>
    </FullDialog>
  )
}

/** What is read aloud as a dialog opens. */
const titleOf = ({ name, properties }: OpenDialog) =>
  name === 'ADDRESS'
    ? 'Onde vamos entregar?'
    : name === 'POSTAL_CODE'
      ? 'Informe o seu CEP'
      : (properties as { title?: string }).title

type DialogHostProps = {
  dialogs: DialogTable
  /** Whether a dialog took the back key for a step of its own; else the key dismisses it. */
  onBack: (name: DialogName) => boolean
}

/** Of several open copies of the grocery, the newest shows the dialogs. They go as it closes. */
function useIsNewestHost() {
  const id = useId()
  const dispatch = useGroceryDispatch()
  useEffect(() => {
    dispatch(dialogActions.hostAppeared(id))
    return () => {
      dispatch(dialogActions.hostLeft(id))
      dispatch(closeDialogs())
    }
  }, [id, dispatch])
  return useGrocery((state) => state.dialogs.hosts.at(-1) === id)
}

const layer: ViewStyle = {
  position: 'absolute',
  inset: 0,
  justifyContent: 'center',
  backgroundColor: groceryTheme.colors.backdrop,
}
const covered: ViewStyle = { display: 'none' }
