/*
 * Lists installment plans as striped rows; plans with no value or zero are dropped, and missing
 * plans give an empty table.
 */
import { Table } from '../../design_kit'
import type { InstallmentPlan } from '../../offers'
import { Sentence } from '../shared/Sentence'
import { planWords } from './planTexts'

/**
 * The quantity is the React key, so two plans in one list must not share it.
 */
export const PlanTable = ({ plans }: { plans?: readonly InstallmentPlan[] | null }) => (
  <Table variant="striped">
    {(plans ?? [])
      .filter(({ value }) => value)
      .map((plan) => (
        <Sentence key={plan.quantity} size="sm" words={planWords(plan)} style={line} />
      ))}
  </Table>
)

const line = { paddingHorizontal: 10 }
