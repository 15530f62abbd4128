import { decodeValue } from '../../platform/address'

/** The customer's audience segments as ads take them, from their cookie's text. */
export const formatSegments = (text?: string) =>
  text
    ? {
        sgs: decodeValue(text)
          .replaceAll('=', '')
          .split(',')
          .map((segment) => `${segment}:${segment}`)
          .join('|'),
      }
    : {}
