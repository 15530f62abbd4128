// Checks the house: imports between the folders of src/ only point down, and enter a folder through its index.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs'
import { dirname, join, normalize, relative } from 'node:path'

/** From the ground up; folders in one row don't know each other. */
const layers = [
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
]
/** Folders whose modules are entered one by one. */
const open = ['platform']
const isTest = (file) => /\.test\.tsx?$/.test(file)
const levelOf = (folder) => layers.findIndex((row) => row.includes(folder))

const faults = []
for (const name of readdirSync('src', { recursive: true })) {
  if (!/\.tsx?$/.test(name) || name.endsWith('.d.ts') || isTest(name)) continue
  const file = join('src', name)
  const from = name.split('/')[0]
  if (levelOf(from) < 0) faults.push(`${file}: no layer is named ${from}`)
  for (const [, target] of readFileSync(file, 'utf8').matchAll(/from '(\.[^']*)'|import '(\.[^']*)'/g)) {
    if (!target) continue
    const path = relative('src', normalize(join(dirname(file), target)))
    const to = path.split('/')[0]
    if (path.startsWith('..')) faults.push(`${file}: leaves src/ for ${target}`)
    else if (to !== from && levelOf(to) >= levelOf(from)) faults.push(`${file}: ${from} may not know ${to}`)
    else if (to !== from && !open.includes(to) && !isDoor(path))
      faults.push(`${file}: enters ${to} past its index: ${target}`)
  }
}
if (faults.length) {
  console.error(faults.join('\n'))
  process.exit(1)
}

function isDoor(path) {
  const folder = join('src', path)
  return existsSync(folder) && statSync(folder).isDirectory() && existsSync(join(folder, 'index.ts'))
}
