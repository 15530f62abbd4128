import { createAction } from '@reduxjs/toolkit'

/** Tells that a screen of the page has what it shows, or shows it again. */
export const pageLoad = createAction('LOAD_PAGE_FINISH')
