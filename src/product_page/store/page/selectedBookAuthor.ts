import { createAction, type UnknownAction } from '@reduxjs/toolkit'

/** Opens the information about a book's author. */
export const showBookAuthor = createAction<string>('SHOW_BOOK_AUTHOR')
export const setSelectedBookAuthor = createAction<string>('SET_SELECTED_BOOK_AUTHOR')
export const selectedBookAuthor = (state = '', action: UnknownAction) =>
  showBookAuthor.match(action) || setSelectedBookAuthor.match(action) ? action.payload : state
