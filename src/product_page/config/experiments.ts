/**
 * Defines the page's experiments: their choices, the share of each and whether they run. Weights
 * and choices are matched by position, so both lists need the same length and order. The table
 * goes into the built-in configuration, where the shell can override single fields under an
 * experiment's name.
 */
export type Experiment = {
  readonly choices: readonly string[]
  /** The share of each choice. */
  readonly weights: readonly number[]
  /** Customers are assigned a choice only while this is true. */
  readonly enabled: boolean
}

/**
 * `versions([0.45, 0.45, 0.1], true)` runs with 45% NEW, 45% OLD and 10% CONTROL; without the
 * second argument it is off.
 */
const versions = (weights: [fresh: number, old: number, control: number], enabled = false): Experiment => ({
  choices: ['NEW', 'OLD', 'CONTROL'],
  weights,
  enabled,
})
/**
 * Takes the weights as separate arguments, and the result starts switched off.
 */
const letters = (...weights: [a: number, b: number, control: number]): Experiment => ({
  choices: ['A', 'B', 'CONTROLE'],
  weights,
  enabled: false,
})

/**
 * The weights of each entry add up to 1. `PDP_007_BACKBUTTON` is written out because its fourth
 * choice fits neither helper.
 */
export const experiments: Readonly<Record<string, Experiment>> = {
  CAT_001_BOOK: letters(1, 0, 0),
  CAT_006_PICKUP: versions([0.4, 0.4, 0.2]),
  CAT_009_BBOX: versions([1, 0, 0]),
  CAT_014_BBVIP: versions([0, 0, 1]),
  CAT_015_AWCPAY: versions([1, 0, 0], true),
  CAT_016_NEWBB: versions([0.05, 0.05, 0.9]),
  CAT_17_HLPRICE: versions([0.05, 0.05, 0.9]),
  CAT_019_BNAME: versions([0.05, 0.05, 0.9]),
  CAT_020_E_INFO: versions([0.45, 0.45, 0.1]),
  CAT_022_NPNLH: versions([0.45, 0.45, 0.1]),
  CAT_023_SERV: versions([0.45, 0.45, 0.1]),
  CAT_026_MOREOF: versions([0.45, 0.45, 0.1], true),
  CAT_027_CASH: versions([0.45, 0.45, 0.1]),
  CAT_028_FAUTO: versions([0.45, 0.45, 0.1]),
  CAT_029_FULFIL: versions([0.45, 0.45, 0.1]),
  CAT_030_DIGIT: versions([0.45, 0.45, 0.1], true),
  CAT_031_BOOKFR: versions([0.05, 0.05, 0.9]),
  PDP_006_INFO_FIRST: letters(0.2, 0.2, 0.6),
  PDP_007_BACKBUTTON: { choices: ['A', 'B', 'CONTROLE', 'OUT'], weights: [1, 0, 0, 0], enabled: false },
  PDP_008_ADS_RECOMMENDATION: letters(0.45, 0.45, 0.1),
  PDP_009_GOOGLE_PLA: letters(0.05, 0.05, 0.9),
  PDP_011_FREE_RETURN_MESSAGE: letters(0.3, 0.3, 0.4),
}
