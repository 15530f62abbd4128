import { createBackEnds } from '../app'
import { shapes } from '../pictures/shapes'
import { departments } from './departments'
import { newerModels } from './newerModels'

const kinds = departments.flatMap((department) => department.kinds)

test('every kind of product has a drawing, and newer models belong to a kind', () => {
  expect(kinds.filter(({ picture }) => !Object.hasOwn(shapes, picture))).toEqual([])
  expect(Object.keys(newerModels).filter((id) => !kinds.some((kind) => kind.id === id))).toEqual([])
})

test('the whole shop is one listing of more than a thousand products', async () => {
  const filter = encodeURIComponent('{"id":"category.id","value":"todos"}')
  const read = async (offset: number) => {
    const answer = await createBackEnds().request(
      `/worlds/test/search/search?filter=${filter}&limit=100&offset=${offset}`,
    )
    return (await answer.json()) as { _result: { total: number }; products: { id: string }[] }
  }
  const { total } = (await read(0))._result
  const offsets = Array.from({ length: Math.ceil(total / 100) }, (_, page) => page * 100)
  const pages = await Promise.all(offsets.map(read))
  const ids = pages.flatMap(({ products }) => products.map(({ id }) => id))
  expect(total).toBeGreaterThan(1000)
  expect(new Set(ids).size).toBe(total)
})
