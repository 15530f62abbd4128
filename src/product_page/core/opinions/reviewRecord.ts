/** A customer's review of a product, as the review service sends it. */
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
  readonly Photos?: readonly unknown[]
  readonly TotalPositiveFeedbackCount?: number
  readonly TotalNegativeFeedbackCount?: number
  readonly ContextDataValues?: Readonly<
    Record<string, { readonly Value?: string; readonly ValueLabel?: string }>
  >
}

type Share = { readonly Count?: number; readonly Value?: string; readonly ValueLabel?: string }
/** What all reviews of a product say together. */
export type ReviewStatistics = {
  readonly AverageOverallRating?: number | null
  readonly TotalReviewCount?: number
  readonly RatingDistribution?: readonly { readonly RatingValue: number; readonly Count: number }[]
  readonly RecommendedCount?: number
  readonly NotRecommendedCount?: number
  readonly ContextDataDistribution?: Readonly<Record<string, { readonly Values?: readonly Share[] }>>
}

/** A page of reviews as the service answers it. */
export type ReviewsAnswer = {
  readonly Results?: readonly Review[]
  readonly Offset?: number
  readonly Limit?: number
  readonly Includes?: {
    readonly ProductsOrder?: readonly (string | number)[]
    readonly Products?: Readonly<Record<string, { readonly ReviewStatistics?: ReviewStatistics }>>
  }
}

/** The statistics of the product that was asked for, the first one that the answer names. */
export function statisticsOf({ Includes }: ReviewsAnswer) {
  const id = Includes?.ProductsOrder?.[0]
  return id === undefined
    ? undefined
    : Includes?.Products?.[String(Number.parseInt(String(id), 10))]?.ReviewStatistics
}
