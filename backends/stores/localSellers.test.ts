/*
 * Checks over the app's own request handling that the categories listed for a city and the sellers
 * found by category agree.
 */
import { createBackEnds } from '../app'

type Entry = { id: string; name: string }

const backEnds = createBackEnds()
const ask = async (path: string) => {
  const answer = await backEnds.request(`/worlds/test/places/seller${path}`)
  return ((await answer.json()) as { items: Entry[] }).items
}

test('a city offers the categories that its shops sell, and each leads to those shops alone', async () => {
  const named = async (path: string) => (await ask(path)).map(({ name }) => name)
  const cities = '/states/SP/cities'
  expect(await named('/states/RJ/cities/Rio de Janeiro/categories')).toEqual(['Livros', 'Brinquedos'])
  expect(await named('?state=RJ&city=Rio de Janeiro&category=livros')).toEqual(['Livraria Maré'])
  // A category that no shop in the city sells gives an empty list.
  expect(await named('?state=RJ&city=Rio de Janeiro&category=celulares')).toEqual([])

  // Follows each listed category of each listed city, so a category without a shop fails here.
  for (const city of await ask(cities)) {
    const categories = await ask(`${cities}/${city.id}/categories`)
    expect(categories.length).toBeGreaterThan(1)
    for (const { id } of categories)
      expect(await ask(`?state=SP&city=${city.id}&category=${id}`)).not.toEqual([])
  }
})
