import { decodeValue } from '../../platform/address'

/** The customer's audience segments in the format for ads, from the text of their cookie. */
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
