/*
 * Checks the analytics text made from a visitor's origin and the switches made from a
 * comma-separated list.
 */
import { formatPFM } from './pageBodies'
import { getMetrics } from './getMetrics'

test('tells where the visitor came from', () => {
  const origin = { pfm_type: 'busca', pfm_page: 'tv', pfm_pos: '1' }
  // The parts missing from the input stay as gaps between bars, so the others keep their places.
  expect(formatPFM(origin)).toEqual({ pfm: 'busca|tv||1|' })
  // Without pfm_type the text is empty, although page and position are given.
  expect(formatPFM({ ...origin, pfm_type: undefined })).toEqual({ pfm: '' })
})

test('the measurements in the list are turned off', () =>
  expect(getMetrics('adobe,newAdobe')).toEqual({
    cage: true,
    cage1: true,
    cage2: true,
    adobe: false,
    perimeterx: true,
    events: true,
    newAdobe: true,
  }))
