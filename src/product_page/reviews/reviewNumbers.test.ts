import { makeup } from '../config/makeup'
import { attributeCounts, recommendedShare, starRows } from './reviewNumbers'

test.each([
  ['rounds', 2, 1, 67],
  ['says nothing while nobody recommends', 0, 3, 0],
  ['says nothing without an opinion', 0, 0, 0],
])(
  'the percentage of customers who recommend the product: %s',
  (_case, RecommendedCount, NotRecommendedCount, share) => {
    expect(recommendedShare({ RecommendedCount, NotRecommendedCount })).toBe(share)
  },
)

test('each number of stars has a row, even if nobody gave it', () => {
  const rows = starRows({ TotalReviewCount: 4, RatingDistribution: [{ RatingValue: 5, Count: 3 }] })
  expect(rows.map(({ count, percent }) => [count, percent])).toEqual([
    [3, 75],
    [0, 0],
    [0, 0],
    [0, 0],
    [0, 0],
  ])
  expect(starRows({})[0]).toMatchObject({ count: 0, percent: 0 })
})

test('counts the selected attributes, or lists all when none was selected', () => {
  const values = (Value: string, Count: number) => [{ Value, Count }]
  const nails = [{ id: '1' }, { id: '291539' }]
  const counts = (...distribution: [Id: string, Value: string, Count: number][]) =>
    attributeCounts(
      { ContextDataDistribution: distribution.map(([Id, ...value]) => ({ Id, Values: values(...value) })) },
      makeup,
      nails,
    ).map(({ name, count }) => [name, count])
  expect(counts(['matte', 'true', 4], ['natural', 'false', 9])).toEqual([['Matte', 4]])
  expect(counts(['matte', 'false', 4])[0]).toEqual(['Alta pigmentação', 0])
})
