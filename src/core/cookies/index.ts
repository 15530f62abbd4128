export { cookieJar, type CookieValue } from './cookieJar'
