interface ImportMeta {
  /** Loaders of the modules that match a pattern, made by the preview's build. */
  glob: <Module>(pattern: string) => Record<string, () => Promise<Module>>
}
