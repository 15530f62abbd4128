import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { OpenDialog } from './dialogRecords'

export type DialogsState = {
  /** Those that wait for an answer; the last one shows. */
  open: OpenDialog[]
  /** Each open copy of the grocery; the last one shows the dialogs. */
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

/** A dialog comes over the others, but waits for those of its own name. */
function inTurn(open: OpenDialog[], dialog: OpenDialog) {
  const place = open.findIndex(({ name }) => name === dialog.name)
  return place < 0 ? [...open, dialog] : open.toSpliced(place, 0, dialog)
}
