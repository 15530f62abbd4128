// Checks the layers: imports only point down, between the folders of src/ and inside the features listed here. Also
// checks that each index.ts only re-exports, as the phone bundle needs it.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs'
import { dirname, join, normalize, relative } from 'node:path'
import { hasOwnCode, indexFiles } from './skipIndexFiles.cjs'

/** The layers of each folder, from the bottom up. What is in the same row can't import each other. */
const layers = {
  src: [
    ['platform'],
    ['core'],
    ['listing', 'offers'],
    ['design_kit'],
    ['design_kit_legacy'],
    ['brand_views'],
    ['content_engine'],
    ['content_blocks', 'vertical_widgets'],
    [
      ...['home_hotsite', 'inbox', 'menu', 'subscription', 'product_page', 'basket', 'account', 'wishlist'],
      ...['store_offers', 'grocery', 'garage_page'],
    ],
    ['explore'],
    ['host'],
  ],
  'src/basket': [
    ['bff', 'config', 'shell', 'theme'],
    ['store'],
    ['navigation', 'texts'],
    ['delivery_time', 'session', 'views'],
    ['services'],
    ['coupon', 'delivery', 'payment'],
    ['thanks'],
    ['classic', 'server'],
    ['root'],
    ['index.ts'],
  ],
  'src/product_page': [
    ['config'],
    ['product', 'requests'],
    ['shell', 'store'],
    ['shared'],
    ['analytics', 'customer', 'gallery', 'loading', 'place', 'shelves'],
    ['cart', 'freight', 'opinions', 'prices', 'publications', 'vehicles'],
    ['book_author', 'conditions', 'description', 'payments', 'pickup_stores', 'questions'],
    ['purchase', 'title'],
    ['more_offers', 'report', 'reviews'],
    ['buybox'],
    ['variations'],
    ['page'],
    ['index.ts'],
  ],
}
/** Folders of src/ whose modules are imported directly. All others are imported through their index.ts. */
const importedDirectly = ['platform']

const faults = [
  ...Object.entries(layers).flatMap(([root, rows]) =>
    sourcesIn(root).flatMap((name) => faultsOf(root, rows, name)),
  ),
  ...indexFiles()
    .filter(hasOwnCode)
    .map(
      (file) => `${relative('', file)}: an index.ts may only re-export; define names in files of their own`,
    ),
]
if (faults.length) {
  console.error(faults.join('\n'))
  process.exit(1)
}

function sourcesIn(root) {
  return readdirSync(root, { recursive: true }).filter(
    (name) => /\.tsx?$/.test(name) && !/\.(test\.tsx?|d\.ts)$/.test(name),
  )
}

function faultsOf(root, rows, name) {
  const levelOf = (folder) => rows.findIndex((row) => row.includes(folder))
  const file = join(root, name)
  const from = name.split('/')[0]
  if (levelOf(from) < 0) return [`${file}: ${root} has no layer for ${from}`]
  return importsOf(file).flatMap((target) => {
    const path = relative(root, normalize(join(dirname(file), target)))
    const to = path.split('/')[0]
    // What a feature imports from outside is checked with the layers of src/.
    if (path.startsWith('..')) return root === 'src' ? [`${file}: leaves src/ for ${target}`] : []
    if (to === from) return []
    if (levelOf(to) >= levelOf(from)) return [`${file}: ${from} may not know ${to}`]
    const isAllowed = root !== 'src' || importedDirectly.includes(to) || hasIndex(path)
    return isAllowed ? [] : [`${file}: enters ${to} past its index: ${target}`]
  })
}

function importsOf(file) {
  const imports = readFileSync(file, 'utf8').matchAll(/(?:from|import) '(\.[^']*)'/g)
  return [...imports].map(([, target]) => target)
}

function hasIndex(path) {
  const folder = join('src', path)
  return existsSync(folder) && statSync(folder).isDirectory() && existsSync(join(folder, 'index.ts'))
}
