/*
 * Builds the Portuguese texts for instalment plans and the short form of a card's validity.
 */
import type { InstallmentOption } from './checkoutAnswer'

/**
 * A missing interestRate counts as no interest: a quantity of 3 alone gives "3x s/ juros", and
 * with a rate of 2 it gives "3x c/ juros".
 */
type Plan = Pick<InstallmentOption, 'quantity' | 'interestRate' | 'annualCET'>

export const createInstallmentMessage = ({ quantity, interestRate = 0 }: Plan) =>
  `${quantity}x ${interestRate > 0 ? 'c/' : 's/'} juros`

export const createInstallmentMessageWithInterestPercentage = ({ quantity, interestRate = 0 }: Plan) =>
  interestRate > 0 ? `${quantity}x com juros de ${interestRate}% a.m` : `${quantity}x sem juros`

/** The plan's interest and yearly cost; empty for a plan without interest. */
export const createInstallmentAmountAndInterestMessages = ({ interestRate, annualCET }: Plan) => [
  ...(interestRate ? [`Juros de ${interestRate}% a.m. + IOF`] : []),
  ...(annualCET ? [`CET máximo de ${annualCET} % a.a.`] : []),
]

/** "08/25" for "2025-08". */
export const toCreditCardValidity = (validity = '') => validity.replace(/^..(..)-(.*)$/, '$2/$1')
