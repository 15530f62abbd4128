import type { BrandKey } from '../../core/brand'

const loginOf = <Nick extends BrandKey>(brandNick: Nick, brandName: string) => ({
  brandNick,
  brandName,
  loginUrl: `https://minhaconta.${brandName}.com.br/simple-login/`,
})

/** The brands' web logins, and the e-mail domains that a text field completes, the likeliest first. */
export const LOGIN_EMAIL_SETTINGS = {
  ovra: loginOf('ovra', 'ovrana'),
  teka: loginOf('teka', 'tekamar'),
  pilo: loginOf('pilo', 'pilostra'),
  vrun: loginOf('vrun', 'vrunela'),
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
