import { shellModule } from '../../platform/shell'
import type { ShellModules } from './modules'

// oxlint-disable-next-line typescript/no-explicit-any -- stands for the operations of all modules
type Operation = (...args: any[]) => unknown
type Call<Module extends keyof ShellModules, Name extends keyof ShellModules[Module]> = Extract<
  ShellModules[Module][Name],
  Operation
>

/** Calls an operation of the shell and gives its result; does nothing where this shell lacks the operation. */
export function callShell<
  Module extends keyof ShellModules,
  Name extends keyof ShellModules[Module] & string,
>(module: Module, name: Name, ...args: Parameters<Call<Module, Name>>) {
  const operations = shellModule(module) as Record<string, Operation | undefined> | null
  return operations?.[name]?.(...args) as ReturnType<Call<Module, Name>> | undefined
}

/** Whether this shell has an operation. */
export const shellOffers = <Module extends keyof ShellModules>(
  module: Module,
  name: keyof ShellModules[Module] & string,
) => Boolean(shellModule(module)?.[name])

/** A whole service of the shell, each of its operations guarded like `callShell`. */
export function shellService<Module extends keyof ShellModules>(module: Module) {
  const call = callShell as (module: string, name: string, ...args: unknown[]) => unknown
  return new Proxy({} as Guarded<ShellModules[Module]>, {
    get:
      (_service, name) =>
      (...args: unknown[]) =>
        call(module, String(name), ...args),
  })
}
type Guarded<Service> = {
  [Name in keyof Service]: Service[Name] extends (...args: infer Arguments) => infer Result
    ? (...args: Arguments) => Result | undefined
    : never
}
