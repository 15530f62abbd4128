import { brandNames, hostOf, type BrandKey } from '../../core/brand'

const loginOf = (brandNick: BrandKey) => ({
  brandNick,
  brandName: brandNames[brandNick],
  loginUrl: `${hostOf('login', brandNick)}/simple-login/`,
})

/** The brands' web logins, and the e-mail domains that a text field completes, the likeliest first. */
export const LOGIN_EMAIL_SETTINGS = {
  ovra: loginOf('ovra'),
  teka: loginOf('teka'),
  pilo: loginOf('pilo'),
  vrun: loginOf('vrun'),
  emailProviders: [
    'gmail.com',
    'hotmail.com',
    'outlook.com',
    'yahoo.com.br',
    'icloud.com',
    'uol.com.br',
    'bol.com.br',
    'terra.com.br',
    'live.com',
    'yahoo.com',
    'msn.com',
    'me.com',
    'aol.com',
    'ymail.com',
    'mail.com',
  ],
}
