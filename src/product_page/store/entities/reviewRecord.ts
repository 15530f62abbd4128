/** A customer's review of a product, in the review service's format. */
export type Review = {
  readonly Id: string
  readonly Title?: string | null
  readonly Rating?: number
  readonly ReviewText?: string | null
  readonly UserNickname?: string | null
  readonly SubmissionTime?: string
  readonly IsRecommended?: boolean | null
  readonly IsSyndicated?: boolean
  readonly SyndicationSource?: { readonly Name?: string } | null
  readonly BadgesOrder?: readonly string[]
  readonly Photos?: readonly ReviewPhoto[]
  readonly TotalPositiveFeedbackCount?: number
  readonly TotalNegativeFeedbackCount?: number
  /** The attributes that the reviewer could select, by key. The selected ones have the value "true". */
  readonly ContextDataValues?: readonly { readonly Id: string; readonly Value?: string }[]
}
export type ReviewPhoto = {
  readonly Id?: string
  readonly Sizes?: { readonly thumbnail?: { readonly Url?: string } }
}

/** The statistics of all reviews of a product. */
export type ReviewStatistics = {
  readonly AverageOverallRating?: number | null
  readonly TotalReviewCount?: number
  readonly RatingDistribution?: readonly { readonly RatingValue: number; readonly Count: number }[]
  readonly RecommendedCount?: number
  readonly NotRecommendedCount?: number
  /** How often each attribute was selected. */
  readonly ContextDataDistribution?: readonly {
    readonly Id: string
    readonly Values?: readonly { readonly Value?: string; readonly Count?: number }[]
  }[]
}

/** A page of reviews in the service's format. */
export type ReviewsAnswer = {
  readonly Results?: readonly Review[]
  readonly Offset?: number
  readonly Limit?: number
  readonly Includes?: {
    readonly ProductsOrder?: readonly (string | number)[]
    readonly Products?: Readonly<Record<string, { readonly ReviewStatistics?: ReviewStatistics }>>
  }
}

/** The statistics of the requested product, which is the first one in the answer. */
export function statisticsOf({ Includes }: ReviewsAnswer) {
  const id = Includes?.ProductsOrder?.[0]
  return id === undefined
    ? undefined
    : Includes?.Products?.[String(Number.parseInt(String(id), 10))]?.ReviewStatistics
}
