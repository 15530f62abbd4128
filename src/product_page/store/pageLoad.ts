import { createAction } from '@reduxjs/toolkit'

/** Reports that a screen of the page has loaded, or is visible again. */
export const pageLoad = createAction('LOAD_PAGE_FINISH')
