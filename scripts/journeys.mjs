// Builds the preview and runs the journeys through it. Arguments go to the test runner: `node scripts/journeys.mjs inbox`.
import { spawnSync } from 'node:child_process'
import { findBrowser } from './browser.mjs'

const executablePath = await findBrowser()
const env = { ...process.env, BROWSER_PATH: executablePath }
const run = (command, ...rest) =>
  spawnSync(`node_modules/.bin/${command}`, rest, { stdio: 'inherit', env }).status ?? 1
process.exit(
  run('vite', 'build', '--logLevel', 'error') || run('playwright', 'test', ...process.argv.slice(2)),
)
