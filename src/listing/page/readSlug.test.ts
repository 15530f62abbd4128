/*
 * Pins down that `readSlug` answers each of these inputs with a record, leaving out nulls, holes
 * in lists and misplaced texts instead of throwing.
 */
import { readSlug } from './readSlug'

test.each([
  ['a record', { type: 'category', filters: [] }, { type: 'category', filters: [] }],
  ['its JSON', '{"type":"category"}', { type: 'category' }],
  ['no JSON', '{type', {}],
  ['nothing', null, {}],
  ['missing fields', '{"url":null,"seo":null,"breadcrumb":[null,{"id":"1"}]}', { breadcrumb: [{ id: '1' }] }],
  ['texts in place of lists', '{"name":"tv","filters":"x","aggregations":{}}', { name: 'tv' }],
])('reads a page from %s', (_case, given, page) => expect(readSlug(given)).toEqual(page))
