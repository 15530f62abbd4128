type Value = string | number | null | undefined

/** A text made of values that a product may lack: none where one of them is missing. */
export const filled = (texts: TemplateStringsArray, ...values: Value[]) =>
  values.every(Boolean) ? String.raw({ raw: texts }, ...values) : undefined

/** From the former price to the present one. */
export const fromTo = (former: Value, price: Value) =>
  filled`De R$ ${String(former ?? '').replace(/^R\$\s*/, '')} POR ${price}`
