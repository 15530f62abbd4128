import { LoadingSpinner, Placeholder } from '../../brand_views'
import type { DirectoryEntry } from '../../core/api'
import { useLoad } from '../../core/loading'
import { SelectionListItem } from './SelectionListItem'
import { Directory } from './Directory'
import { loadStep, type Place, type Step } from './steps'

/** What a step offers, asked for each time the list opens. An answer that comes after it has closed is dropped. */
export function StepList({ step, place, onChoose }: StepListProps) {
  const { state, reload } = useLoad(step.part, async (signal) => {
    const entries = await loadStep(step, place)
    // A choice that is no longer offered doesn't stay.
    if (!entries.length && !signal.aborted) onChoose(undefined)
    return entries
  })
  if (state.status === 'loading') return <LoadingSpinner />
  if (state.status === 'failed') return <Placeholder onRetry={reload} />
  return (
    <Directory
      entries={state.data}
      placeholder={step.placeholder}
      renderItem={(entry) => (
        <SelectionListItem
          type="selection"
          title={entry.name}
          image={entry.image}
          height={entry.image ? 100 : undefined}
          paddingHorizontal={12}
          checked={Boolean(entry.id) && place[step.part]?.id === entry.id}
          onPress={() => onChoose(entry)}
        />
      )}
    />
  )
}
type StepListProps = { step: Step; place: Place; onChoose: (entry: DirectoryEntry | undefined) => void }
