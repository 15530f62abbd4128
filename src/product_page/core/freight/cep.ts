/*
 * Adds the dash to postal codes, also straight from a cookie, and strips codes to their digits.
 */
import type { Cookies } from '../product/pageState'

/** A postal code as customers write it: "01310-100". */
export const maskCep = (digits: string) => digits.replace(/^(.{5})(?=.)/s, '$1-')

export const getFormatedCookieCep = (name: string, cookies: Cookies = {}) => maskCep(cookies[name] ?? '')

/**
 * Null and undefined give an empty string.
 */
export const removeCepMask = (value?: string | number | null) => String(value ?? '').replace(/\D/g, '')
