type Zone = 'Sudeste' | 'Sul' | 'Centro-Oeste' | 'Nordeste' | 'Norte'
export type State = {
  code: string
  zone: Zone
  capital: string
  latitude: number
  longitude: number
  /** A postal code in the middle of the capital. */
  centre: string
  /** Ranges of the first three digits of its postal codes; a state may have several. */
  runs: [first: number, last: number][]
}

type Row = [
  code: string,
  zone: Zone,
  capital: string,
  latitude: number,
  longitude: number,
  centre: string,
  runs: State['runs'],
]
const rows: Row[] = [
  ['SP', 'Sudeste', 'São Paulo', -23.5614, -46.6559, '01310100', [[10, 199]]],
  ['RJ', 'Sudeste', 'Rio de Janeiro', -22.9068, -43.1729, '20040002', [[200, 289]]],
  ['ES', 'Sudeste', 'Vitória', -20.3155, -40.3128, '29010002', [[290, 299]]],
  ['MG', 'Sudeste', 'Belo Horizonte', -19.9227, -43.9378, '30130010', [[300, 399]]],
  ['BA', 'Nordeste', 'Salvador', -12.9777, -38.5016, '40020000', [[400, 489]]],
  ['SE', 'Nordeste', 'Aracaju', -10.9472, -37.0731, '49010000', [[490, 499]]],
  ['PE', 'Nordeste', 'Recife', -8.0631, -34.8711, '50030230', [[500, 569]]],
  ['AL', 'Nordeste', 'Maceió', -9.6658, -35.7353, '57020000', [[570, 579]]],
  ['PB', 'Nordeste', 'João Pessoa', -7.1195, -34.845, '58010000', [[580, 589]]],
  ['RN', 'Nordeste', 'Natal', -5.7945, -35.211, '59025000', [[590, 599]]],
  ['CE', 'Nordeste', 'Fortaleza', -3.7319, -38.5267, '60025000', [[600, 639]]],
  ['PI', 'Nordeste', 'Teresina', -5.0892, -42.8019, '64000020', [[640, 649]]],
  ['MA', 'Nordeste', 'São Luís', -2.5307, -44.3068, '65010000', [[650, 659]]],
  ['PA', 'Norte', 'Belém', -1.4558, -48.4902, '66010000', [[660, 688]]],
  ['AP', 'Norte', 'Macapá', 0.0349, -51.0694, '68900010', [[689, 689]]],
  [
    'AM',
    'Norte',
    'Manaus',
    -3.119,
    -60.0217,
    '69005010',
    [
      [690, 692],
      [694, 698],
    ],
  ],
  ['RR', 'Norte', 'Boa Vista', 2.8235, -60.6758, '69301110', [[693, 693]]],
  ['AC', 'Norte', 'Rio Branco', -9.9754, -67.8249, '69900060', [[699, 699]]],
  [
    'DF',
    'Centro-Oeste',
    'Brasília',
    -15.7942,
    -47.8822,
    '70040010',
    [
      [700, 727],
      [730, 736],
    ],
  ],
  [
    'GO',
    'Centro-Oeste',
    'Goiânia',
    -16.6869,
    -49.2648,
    '74015010',
    [
      [728, 729],
      [737, 767],
    ],
  ],
  ['RO', 'Norte', 'Porto Velho', -8.7612, -63.9004, '76801059', [[768, 769]]],
  ['TO', 'Norte', 'Palmas', -10.184, -48.3336, '77001090', [[770, 779]]],
  ['MT', 'Centro-Oeste', 'Cuiabá', -15.6014, -56.0979, '78005370', [[780, 788]]],
  ['MS', 'Centro-Oeste', 'Campo Grande', -20.4697, -54.6201, '79002000', [[790, 799]]],
  ['PR', 'Sul', 'Curitiba', -25.4284, -49.2733, '80020010', [[800, 879]]],
  ['SC', 'Sul', 'Florianópolis', -27.5949, -48.5482, '88010000', [[880, 899]]],
  ['RS', 'Sul', 'Porto Alegre', -30.0346, -51.2177, '90010150', [[900, 999]]],
]

const states = rows.map(([code, zone, capital, latitude, longitude, centre, runs]): State => ({
  code,
  zone,
  capital,
  latitude,
  longitude,
  centre,
  runs,
}))

export const findState = (wanted: string) => states.find(({ code }) => code === wanted)

/** The state of an eight-digit postal code; undefined if no state has it. */
export function stateOf(cep: string) {
  const start = Number(cep.slice(0, 3))
  const isIn = ({ runs }: State) => runs.some(([first, last]) => start >= first && start <= last)
  return /^\d{8}$/.test(cep) ? states.find(isIn) : undefined
}

/** The state whose capital lies nearest to a position in the country. */
export function stateNear(latitude: number, longitude: number) {
  const isInside = latitude < 6 && latitude > -34 && longitude < -32 && longitude > -74
  const far = (state: State) => Math.hypot(state.latitude - latitude, state.longitude - longitude)
  return isInside ? states.toSorted((one, other) => far(one) - far(other))[0] : undefined
}
