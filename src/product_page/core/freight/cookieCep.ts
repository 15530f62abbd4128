/*
 * Reads a postal code from a named cookie and masks it.
 */
import { maskCep } from '../../../offers'
import type { Cookies } from '../visit'

export const getFormatedCookieCep = (name: string, cookies: Cookies = {}) => maskCep(cookies[name] ?? '')
