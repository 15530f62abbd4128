/** A row of buttons of which one is chosen. */
export function Choices<Value extends string>(props: ChoicesProps<Value>) {
  const { title, values, chosen, onChoose, about } = props
  return (
    <>
      <h2>{title}</h2>
      <div className="choices">
        {values.map((value) => (
          <button
            key={value}
            title={about?.(value)}
            aria-pressed={value === chosen}
            onClick={() => onChoose(value)}
          >
            {value}
          </button>
        ))}
      </div>
      {chosen && about && <p>{about(chosen)}</p>}
    </>
  )
}
type ChoicesProps<Value> = {
  title: string
  values: readonly Value[]
  /**
   * Left out when nothing is chosen: then no button is pressed and no description appears below
   * the row.
   */
  chosen?: Value
  /**
   * Called on every press, even of the chosen value. The row keeps no state, so the parent must
   * pass the new `chosen` back.
   */
  onChoose: (value: Value) => void
  /** Describes a value. */
  about?: (value: Value) => string
}
