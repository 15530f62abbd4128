/**
 * Keeps finished SVG texts in a map, so that a request needs one lookup and an unlisted name gives
 * undefined. The names end in jpg or png though the contents are SVG, so whoever serves them must
 * send the SVG content type. Each picture is three times its view box, as 200 by 150 becomes 600
 * by 450. The heart is drawn around 0, 0, about 22 wide, so each use moves it first and scales it
 * afterwards; the scale applies to its stroke too, and 3.5 at 0.55 shows as about 1.9. It must be
 * declared before the map, which reads it while loading.
 */
const heart =
  'M0 9C-8 3-11-1-11-5.5c0-3.5 2.6-6 5.7-6 2.2 0 4.2 1.2 5.3 3 1.1-1.8 3.1-3 5.3-3 3.1 0 5.7 2.5 5.7 6C11-1 8 3 0 9z'

/** The files of a brand's image server, by name. */
export const serverPictures = new Map([
  [
    'menu_knowYou3x.jpg',
    `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="450" viewBox="0 0 200 150">
  <rect width="200" height="150" fill="#fff"/>
  <circle cx="100" cy="80" r="62" fill="#ffe3e8"/>
  <path d="M72 84V58a28 28 0 0 1 56 0v26q0 16 8 22H64q8-6 8-22z" fill="#4a2c1d"/>
  <path d="M53 142c0-26 17-37 47-37s47 11 47 37z" fill="#f80032"/>
  <path d="M90 92h20v14a10 10 0 0 1-20 0z" fill="#dfa07c"/>
  <path d="M79 66q14-2 24-14 6 11 18 14v9a21 23 0 0 1-42 0z" fill="#f2bd9b"/>
  <circle cx="91" cy="75" r="2.3" fill="#333"/><circle cx="109" cy="75" r="2.3" fill="#333"/>
  <path d="M93 84q7 7 14 0" fill="none" stroke="#333" stroke-width="2.2" stroke-linecap="round"/>
  <path d="M20 22h30a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8h-2l3 9-12-9H20a8 8 0 0 1-8-8V30a8 8 0 0 1 8-8z" fill="#a81414"/>
  <path transform="translate(35 40.5) scale(0.95)" d="${heart}" fill="#fff"/>
  <path d="M150 12h30a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8h-19l-12 9 3-9h-2a8 8 0 0 1-8-8V20a8 8 0 0 1 8-8z" fill="#f80032"/>
  <path d="M165 18.5l3.3 6.9 7.6 1-5.6 5.2 1.4 7.5-6.7-3.7-6.7 3.7 1.4-7.5-5.6-5.2 7.6-1z" fill="#fff"/>
  <circle cx="168" cy="86" r="17" fill="#ffb3c1"/>
  <path d="M159 89v-3a9 9 0 0 1 18 0v3" fill="none" stroke="#a81414" stroke-width="2.6"/>
  <rect x="156.5" y="86" width="6" height="10" rx="2.5" fill="#a81414"/><rect x="173.5" y="86" width="6" height="10" rx="2.5" fill="#a81414"/>
  <circle cx="30" cy="96" r="17" fill="#ffb3c1"/>
  <path d="M25 87l-7 5 3 6 3-1.5V107h12V96.5l3 1.5 3-6-7-5q-5 4-10 0z" fill="#a81414"/>
  <path d="M4 142h192" stroke="#ffb3c1" stroke-width="3" stroke-linecap="round"/>
</svg>`,
  ],
  [
    'whishlist_placeholder3x.png',
    `<svg xmlns="http://www.w3.org/2000/svg" width="456" height="750" viewBox="0 0 152 250">
  <ellipse cx="76" cy="240" rx="58" ry="6" fill="#000" fill-opacity=".08"/>
  <rect x="20" y="46" width="112" height="192" rx="16" fill="#a81414"/>
  <rect x="26" y="52" width="100" height="180" rx="11" fill="#ffe3e8"/>
  <rect x="60" y="57" width="32" height="5" rx="2.5" fill="#a81414"/>
  
  <rect x="33" y="84" width="86" height="38" rx="6" fill="#fff"/>
  <rect x="39" y="90" width="26" height="26" rx="4" fill="#ffb3c1"/>
  <path d="M72 97h22M72 108h14" stroke="#ffb3c1" stroke-width="4" stroke-linecap="round"/>
  <path transform="translate(107 104) scale(0.55)" d="${heart}" fill="none" stroke="#f80032" stroke-width="3.5"/>
  <rect x="33" y="128" width="86" height="38" rx="6" fill="#fff"/>
  <rect x="39" y="134" width="26" height="26" rx="4" fill="#ffb3c1"/>
  <path d="M72 141h22M72 152h14" stroke="#ffb3c1" stroke-width="4" stroke-linecap="round"/>
  <path transform="translate(107 148) scale(0.55)" d="${heart}" fill="none" stroke="#f80032" stroke-width="3.5"/>
  <rect x="33" y="172" width="86" height="38" rx="6" fill="#fff"/>
  <rect x="39" y="178" width="26" height="26" rx="4" fill="#ffb3c1"/>
  <path d="M72 185h22M72 196h14" stroke="#ffb3c1" stroke-width="4" stroke-linecap="round"/>
  <path transform="translate(107 192) scale(0.55)" d="${heart}" fill="none" stroke="#f80032" stroke-width="3.5"/>
  <path d="M60 222h32" stroke="#ffb3c1" stroke-width="4" stroke-linecap="round"/>
  <path transform="translate(76 44) scale(3)" d="${heart}" fill="#f80032" stroke="#fff" stroke-width="1.4"/>
  <path d="M58 29q2-8 10-9" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-opacity=".7"/>
  <path transform="translate(22 26) scale(0.75)" d="${heart}" fill="#ffb3c1"/>
  <path transform="translate(133 20) scale(0.95)" d="${heart}" fill="#ffb3c1"/>
</svg>`,
  ],
  [
    'menu_bannerKelmBg3x.png',
    `<svg xmlns="http://www.w3.org/2000/svg" width="1125" height="300" viewBox="0 0 375 100">
  <rect width="375" height="100" fill="#f80032"/>
  <path d="M146 0h87v100h-87z" fill="#a81414"/>
  <path d="M0 78q70-26 146 0v22H0z" fill="#d4002b"/>
  <text x="16" y="38" font-family="Roboto, Arial, sans-serif" font-size="17" font-weight="900" fill="#ffeb3b">desconto</text>
  <text x="16" y="58" font-family="Roboto, Arial, sans-serif" font-size="17" font-weight="900" fill="#fff">na loja física</text>
  <path d="M16 68h34" stroke="#ffeb3b" stroke-width="4" stroke-linecap="round"/>
</svg>`,
  ],
])
