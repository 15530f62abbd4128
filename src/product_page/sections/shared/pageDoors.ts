import { createContext, useContext } from 'react'

type Names = Readonly<Record<string, unknown>>
/** What can open over the page: its dialogs and its further screens, by name. */
export const PageDoors = createContext<{ readonly dialogs: Names; readonly screens: Names }>({
  dialogs: {},
  screens: {},
})

/** Whether the page has a dialog. What leads to one that it lacks is not drawn. */
export const useHasDialog = (id: string) => Object.hasOwn(useContext(PageDoors).dialogs, id)
/** Whether the page has a screen. What leads to one that it lacks is not drawn. */
export const useHasScreen = (name: string) => Object.hasOwn(useContext(PageDoors).screens, name)
