import { productConfigurationOf } from '../config/productConfiguration'
import {
  formatDateRange,
  formatDeadline,
  formatName,
  formatPrice,
  formatTotalPrice,
  getTimeToDeliveryMessageDesktop,
  getTimeToDeliveryMessageMobile,
} from './deliveryWords'
import { getMessage } from './freightMessages'

const productConfiguration = productConfigurationOf('pilo')

test.each([
  ['SCHEDULED', { businessDays: 3 }, 'A agendar'],
  ['GUARANTEED', { date: '2026-12-24T12:00:00Z' }, 'Até 24/12/2026'],
  ['GUARANTEED', { businessDays: 3 }, '3 dias úteis'],
  ['CONVENTIONAL', { businessDays: 0, hours: 1 }, '1 hora'],
  ['CONVENTIONAL', { businessDays: 0, hours: 3 }, '3 horas'],
  ['CONVENTIONAL', { businessDays: 0 }, 'no mesmo dia'],
  ['CONVENTIONAL', { businessDays: 1 }, '1 dia útil'],
  ['CONVENTIONAL', { businessDays: 5, lowerBoundBusinessDays: 2 }, '2 a 5 dias úteis'],
  ['CONVENTIONAL', { businessDays: 5, lowerBoundBusinessDays: 0 }, '5 dias úteis'],
  ['CONVENTIONAL', undefined, ''],
  ['GUARANTEED', null, ''],
])('%s with %p takes "%s"', (id, eta, expected) => {
  expect(formatDeadline(id, eta)).toBe(expected)
})

test('formats prices and names', () => {
  expect([0, 15.9, undefined].map(formatPrice)).toEqual(['grátis', 'R$ 15,90', ''])
  expect(formatTotalPrice([{ salesPrice: 1999.9 }, { salesPrice: 0.2 }], 10)).toBe('R$ 2.010,10')
  expect(formatName(productConfiguration, 'EXPRESS')).toBe('Pra já')
  expect(formatName(productConfiguration, 'DRONE')).toBe('DRONE')
})

test.each([
  ['Receba até 24/12', { textType: 'Receba até ', textRange: '24/12' }],
  ['Receba hoje', { textType: 'Receba hoje' }],
  ['Receba em 3', { textType: 'Receba em 3' }],
  [undefined, { textType: '' }],
])('splits %p at its dates', (text, expected) => {
  expect(formatDateRange(text)).toEqual(expected)
})

test('names the launch date of a presale product, while the shop has presales', () => {
  const option = { formattedDays: '3 dias úteis', eta: { presale: true } }
  const launch = '2027-01-15T00:00:00Z'
  const open = {
    ...productConfiguration,
    feature: { ...productConfiguration.feature, freightPresale: 'true' },
  }
  expect(getTimeToDeliveryMessageMobile(open, option, launch)).toBe('3 dias úteis após 15/01/2027')
  expect(getTimeToDeliveryMessageDesktop(open, option, launch)).toBe('3 dias úteis*')
  expect(getTimeToDeliveryMessageMobile(open, option)).toBe('3 dias úteis')
  expect(getTimeToDeliveryMessageMobile(productConfiguration, option, launch)).toBe('3 dias úteis')
})

test('unknown codes get the message of a failed quote', () => {
  const failed = { error: true, message: 'Cálculo de frete indisponível no momento.' }
  expect(['OUTRO', 'constructor', undefined].map(getMessage)).toEqual([failed, failed, failed])
  expect(getMessage('WEEKEND')).toEqual({ error: false, message: 'O produto chegará no final de semana.' })
})
