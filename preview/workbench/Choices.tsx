/** A row of buttons of which one is chosen. */
export function Choices<Value extends string>({ title, values, chosen, onChoose }: ChoicesProps<Value>) {
  return (
    <>
      <h2>{title}</h2>
      <div className="choices">
        {values.map((value) => (
          <button key={value} aria-pressed={value === chosen} onClick={() => onChoose(value)}>
            {value}
          </button>
        ))}
      </div>
    </>
  )
}
type ChoicesProps<Value> = {
  title: string
  values: readonly Value[]
  chosen?: Value
  onChoose: (value: Value) => void
}
