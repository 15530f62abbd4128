/*
 * Flattens a page of two publications, the first with components nested two levels deep, and
 * compares the whole list, so order counts too: a publication, what lies below it, then the next
 * publication. The empty `crmkey` is missing from the expected records because falsy values are
 * filtered out.
 */
import { formatComponentsToArray } from './contentLog'

test('every component names the publication as its parent, whatever its depth', () => {
  const page = {
    contenttop1: {
      _id: 'p1',
      name: 'topo',
      position: 'contenttop1',
      type: 'app',
      crmkey: '',
      component: {
        type: 'zemba-slideshow',
        placementId: 'home.rr1',
        children: [
          { _id: 'c1', linkUrl: 'hotsite/casa', small: 's.png', children: [{ _id: 'c2', type: 'x' }] },
        ],
      },
    },
    contenttop2: { _id: 'p2', type: 'app' },
  }
  // `parent_type` is 'zemba-slideshow' and not 'app', since a record prefers the type of the
  // publication's component to its own.
  const parent = {
    parent_id: 'p1',
    parent_name: 'topo',
    parent_position: 'contenttop1',
    parent_type: 'zemba-slideshow',
  }
  expect(formatComponentsToArray(page)).toEqual([
    {
      id: 'p1',
      name: 'topo',
      position: 'contenttop1',
      type: 'zemba-slideshow',
      placementId: 'home.rr1',
    },
    { id: 'c1', url: 'hotsite/casa', image: 's.png', ...parent },
    { id: 'c2', type: 'x', ...parent },
    { id: 'p2', type: 'app' },
  ])
})
