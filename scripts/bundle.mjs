// The release bundles of a brand for Android and iOS, each with its bytecode: `BRAND=ovra npm run bundle`.
import { spawn } from 'node:child_process'
import { mkdirSync } from 'node:fs'

const brand = process.env.BRAND || 'pilo'
const folder = `dist/phone/${brand}`
const compilers = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }
const compiler = `node_modules/hermes-compiler/hermesc/${compilers[process.platform]}/hermesc`
/** Where each system's shell finds the pictures: among its resources, or beside the bundle. */
const pictures = { android: `${folder}/res`, ios: folder }

mkdirSync(folder, { recursive: true })
await Promise.all(Object.keys(pictures).map(bundle))
console.log(`${brand}: ${folder}`)

async function bundle(system) {
  const file = `${folder}/index.${system}`
  const settings = {
    platform: system,
    dev: 'false',
    minify: 'true',
    'entry-file': 'index.js',
    config: 'metro.config.cjs',
    'bundle-output': `${file}.bundle`,
    'assets-dest': pictures[system],
  }
  const options = Object.entries(settings).flatMap(([name, value]) => [`--${name}`, value])
  await run('node_modules/.bin/react-native', 'bundle', ...options)
  await run(compiler, '-O', '-w', '-emit-binary', '-out', `${file}.hbc`, `${file}.bundle`)
}

function run(command, ...args) {
  const child = spawn(command, args, { env: { ...process.env, BRAND: brand } })
  let output = ''
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text))
  return new Promise((resolve) => {
    child.on('close', (code) => {
      if (code === 0) return resolve()
      console.error(output)
      process.exit(1)
    })
  })
}
