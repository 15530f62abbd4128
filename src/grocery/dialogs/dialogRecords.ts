import type { ImageSourcePropType } from 'react-native'

/** The dialogs that any code may open, each with what it is told. */
export type DialogProperties = {
  /** A message or a question, with a line to type in where asked for. */
  SWAL: {
    title?: string
    text?: string
    icon?: string
    iconSize?: number
    showInput?: boolean
    inputLabel?: string
    okButtonText?: string
    showCancelButton?: boolean
    cancelButtonText?: string
  }
  /** Asks before the customer leaves for the chain's own stores. */
  STORE: {
    storeImg?: ImageSourcePropType
    title: string
    description: string
    okButton: string
    cancelButton: string
  }
  /** The customer's addresses, and a form for a new one. */
  ADDRESS: object
  /** A postal code in place of an address. */
  POSTAL_CODE: { cancelText?: string }
  /** Says that something has been done. */
  GENERIC: { title: string; description: string }
}
export type DialogName = keyof DialogProperties

/** What the customer typed, else true; nothing when the dialog was dismissed. */
export type Answer = string | true | undefined

/** What a dialog's component gets, beside its properties. */
export type DialogActions = { onConfirm: (typed?: string) => void; onDismiss: () => void }

export type OpenDialog = { key: number; name: DialogName; properties: object }
