// The release bundle of a brand and its bytecode: `BRAND=ovra npm run bundle`.
import { spawnSync } from 'node:child_process'
import { mkdirSync } from 'node:fs'

const brand = process.env.BRAND || 'pilo'
const folder = `dist/phone/${brand}`
const bundle = `${folder}/index.android.bundle`
const compilers = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }

function run(command, ...args) {
  const { status, stdout, stderr } = spawnSync(command, args, {
    encoding: 'utf8',
    env: { ...process.env, BRAND: brand },
  })
  if (status === 0) return
  console.error(stdout, stderr)
  process.exit(1)
}

mkdirSync(folder, { recursive: true })
const output = ['--bundle-output', bundle, '--assets-dest', `${folder}/res`]
run(
  'node_modules/.bin/react-native',
  'bundle',
  '--platform',
  'android',
  '--dev',
  'false',
  '--minify',
  'true',
  '--entry-file',
  'index.js',
  '--config',
  'metro.config.cjs',
  ...output,
)
run(
  `node_modules/hermes-compiler/hermesc/${compilers[process.platform]}/hermesc`,
  '-O',
  '-w',
  '-emit-binary',
  '-out',
  `${folder}/index.android.hbc`,
  bundle,
)
console.log(`${brand}: ${folder}`)
