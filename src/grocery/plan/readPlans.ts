/*
 * Turns the partner's untyped answers into plans and subscriptions. Anything but an array gives
 * undefined, which createRequest takes for a failure, whereas an empty array is a valid answer.
 */
import { readNumber, readRecord, readRecords } from '../../core/answers'
import type { Plan, Subscription } from './primeRecords'

/** The plans of an answer; nothing of one that holds no list. */
export const readPlans = (value: unknown) =>
  Array.isArray(value)
    ? readRecords(value, (plan): Plan => {
        // Read ahead, so that a promotion without a readable value is left out as a whole.
        const reduced = readNumber(readRecord(plan.promotion).value)
        return {
          id: readNumber(plan.id),
          price: readNumber(plan.price),
          bonus_days: readNumber(plan.bonus_days),
          benefits: readRecords(plan.benefits, ({ minOrderValue }) => ({
            minOrderValue: readNumber(minOrderValue),
          })),
          promotion: reduced === undefined ? undefined : { value: reduced },
          trialInterval: readNumber(plan.trialInterval),
        }
      })
    : undefined

/**
 * Both fields pass through unconverted, since isPlanShown only tests whether they are truthy.
 */
export const readSubscriptions = (value: unknown) =>
  Array.isArray(value)
    ? readRecords(value, ({ id, subscription }): Subscription => ({ id, subscription }))
    : undefined
