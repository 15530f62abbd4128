/** Binds methods to their object, so that they can be passed as callbacks. */
export function bindAll<Instance extends object>(instance: Instance, methods: readonly (keyof Instance)[]) {
  for (const name of methods) {
    const method = instance[name]
    if (typeof method === 'function') instance[name] = method.bind(instance) as Instance[typeof name]
  }
}

/** Whether a value is an object without fields. Lists don't count. */
export const isEmpty = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !Object.keys(value).length
