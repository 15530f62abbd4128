import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { OpenDialog } from './dialogRecords'

export type DialogsState = {
  /** The dialogs that wait for an answer. Only the last one shows. */
  open: OpenDialog[]
  /** The open copies of the grocery. Only the last one draws the dialogs. */
  hosts: string[]
}
const initialState: DialogsState = { open: [], hosts: [] }

export const { actions: dialogActions, reducer: dialogsReducer } = createSlice({
  name: 'dialogs',
  initialState,
  reducers: {
    opened: (dialogs, { payload }: PayloadAction<OpenDialog>) => ({
      ...dialogs,
      open: inTurn(dialogs.open, payload),
    }),
    closed: (dialogs, { payload }: PayloadAction<number>) => ({
      ...dialogs,
      open: dialogs.open.filter(({ key }) => key !== payload),
    }),
    hostAppeared: (dialogs, { payload: host }: PayloadAction<string>) => ({
      ...dialogs,
      hosts: [...dialogs.hosts, host],
    }),
    hostLeft: (dialogs, { payload: host }: PayloadAction<string>) => ({
      ...dialogs,
      hosts: dialogs.hosts.filter((one) => one !== host),
    }),
  },
})

/** A new dialog covers the others. Those of one name queue up: the new one waits below. */
function inTurn(open: OpenDialog[], dialog: OpenDialog) {
  const place = open.findIndex(({ name }) => name === dialog.name)
  return place < 0 ? [...open, dialog] : open.toSpliced(place, 0, dialog)
}
