// Runs all checks: types, lint, format and layers; the unit tests; the journeys in a real browser. The last line counts
// them all. `npm test -- lint unit` runs only those.
import { spawn } from 'node:child_process'
import { mkdirSync, readFileSync, rmSync } from 'node:fs'

const wanted = process.argv.slice(2)
const unitReport = 'dist/reports/unit.json'
const journeyReport = 'dist/reports/journeys.json'
const parts = {
  types: { run: 'tsc' },
  lint: { run: 'oxlint --type-aware' },
  format: { run: 'prettier --check --log-level warn .' },
  layers: { run: 'node scripts/layers.mjs' },
  unit: { run: `jest --silent --json --outputFile=${unitReport}`, count: countUnitTests },
  journeys: { run: 'node scripts/journeys.mjs', count: countJourneys },
}

rmSync('dist/reports', { recursive: true, force: true })
mkdirSync('dist/reports', { recursive: true })
const totals = { passed: 0, failed: 0 }
const chosen = Object.entries(parts).filter(([name]) => !wanted.length || wanted.includes(name))
// The journeys run last and alone, since their browser needs the whole machine.
await Promise.all(chosen.filter(([name]) => name !== 'journeys').map(runPart))
for (const part of chosen.filter(([name]) => name === 'journeys')) await runPart(part)
console.log(`${totals.passed} passed, ${totals.failed} failed`)
process.exit(totals.failed ? 1 : 0)

async function runPart([name, { run, count }]) {
  const { code, output } = await execute(run)
  const { passed, failed } = count?.(code) ?? { passed: code ? 0 : 1, failed: code ? 1 : 0 }
  totals.passed += passed
  totals.failed += failed
  console.log(`${failed ? '✗' : '✓'} ${name}${count ? ` (${passed} passed, ${failed} failed)` : ''}`)
  if (failed) console.log(output)
}

function execute(command) {
  return new Promise((resolve) => {
    const child = spawn(command, {
      shell: true,
      env: { ...process.env, PATH: `node_modules/.bin:${process.env.PATH}` },
    })
    let output = ''
    child.stdout.on('data', (text) => (output += text))
    child.stderr.on('data', (text) => (output += text))
    child.on('close', (code) => resolve({ code: code ?? 1, output }))
  })
}

/** A run that crashes before its report counts as one failure. */
function countUnitTests(code) {
  return counted(unitReport, code, (report) => ({
    passed: report.numPassedTests,
    failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
  }))
}
function countJourneys(code) {
  return counted(journeyReport, code, ({ stats }) => ({
    passed: stats.expected,
    failed: stats.unexpected + stats.flaky,
  }))
}
function counted(file, code, read) {
  try {
    const { passed, failed } = read(JSON.parse(readFileSync(file, 'utf8')))
    return { passed, failed: code && !failed ? 1 : failed }
  } catch {
    return { passed: 0, failed: 1 }
  }
}
