/** Binds methods to their object, so that they can be handed on alone. */
export function bindAll<Instance extends object>(instance: Instance, methods: readonly (keyof Instance)[]) {
  for (const name of methods) {
    const method = instance[name]
    if (typeof method === 'function') instance[name] = method.bind(instance) as Instance[typeof name]
  }
}

/** Whether a value is a record that holds nothing. */
export const isEmpty = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !Object.keys(value).length
