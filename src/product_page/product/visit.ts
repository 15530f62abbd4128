/** The page's cookies by name, as texts. */
export type Cookies = Readonly<Partial<Record<string, string>>>

/** What the page knows of its visitor. */
export type PageSession = {
  readonly cookies?: Cookies
  readonly customer?: {
    readonly coordinates?: { readonly latitude?: number; readonly longitude?: number }
  }
  readonly experiments?: Readonly<Partial<Record<string, string>>>
}

/** The parameters of a page's address. */
export type PageQuery = Readonly<Partial<Record<string, string>>>
export type PageLocation = {
  readonly pathname?: string
  readonly search?: string
  readonly query?: PageQuery
}
