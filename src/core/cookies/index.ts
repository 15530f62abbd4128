export { cookieJar } from './cookieJar'
