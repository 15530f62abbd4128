export type Vehicle = {
  _id: string
  /** Its code in the national table of vehicle prices. */
  fipeCode: string
  brandName: string
  model: string
  yearValue: string
  price: string
  measurements: { value: string }[]
}

type Row = [maker: string, model: string, years: string, reais: number, measures: string]
const rows: Row[] = [
  ['Aurora', 'Lume 1.0 Flex', '2017|2019|2021', 48900, '175/65R14'],
  ['Aurora', 'Lume Sedan 1.6', '2018|2020|2022', 61200, '195/55R15|185/65R15'],
  ['Aurora', 'Horizonte SUV 1.3 Turbo', '2021|2023|2025', 118400, '205/55R16|225/55R18'],
  ['Brasília Motores', 'Candango 1.0', '2014|2016|2018', 36700, '165/70R13|175/65R14'],
  ['Brasília Motores', 'Planalto 2.0', '2019|2021|2024', 92300, '205/55R16|225/45R17'],
  ['Corisco', 'Ágil Hatch 1.4', '2016|2018|2020', 45800, '175/65R14|195/55R15'],
  ['Corisco', 'Ágil Cross 1.6', '2019|2022', 67900, '195/55R15|205/55R16'],
  ['Corisco', 'Sertão Picape 2.8 Diesel', '2018|2021|2024', 189500, '225/55R18'],
  ['Veleiro', 'Brisa 1.0 Turbo', '2020|2022|2024', 74600, '195/55R15|205/55R16'],
  ['Veleiro', 'Regata GT 2.0', '2021|2023', 152800, '225/45R17|225/55R18'],
]

const reais = new Intl.NumberFormat('pt-BR', { style: 'currency', currency: 'BRL' })
const loss = 0.07

/** Every vehicle of the national catalogue, one for each model year. */
export const vehicles: Vehicle[] = rows.flatMap(([brandName, model, years, price, measures], row) =>
  years.split('|').map((yearValue, place, { length }) => ({
    _id: `v${row + 1}${yearValue}`,
    fipeCode: `${String((row + 1) * 1137).padStart(6, '0')}-${row % 10}`,
    brandName,
    model,
    yearValue,
    price: reais.format(Math.round(price * (1 - loss * (length - 1 - place)))),
    measurements: measures.split('|').map((value) => ({ value })),
  })),
)
