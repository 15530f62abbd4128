// Runs a TypeScript file of the project in Node.js: `node scripts/run.mjs e2e/phone/check.ts`.
import { runnerImport } from 'vite'

await runnerImport(`${process.cwd()}/${process.argv[2]}`, { configFile: false, logLevel: 'error' })
