import { maskCep } from '../../offers'
import type { Cookies } from '../product/visit'

export const getFormatedCookieCep = (name: string, cookies: Cookies = {}) => maskCep(cookies[name] ?? '')
