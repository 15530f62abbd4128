// Draws the brands' pictures: each .svg below the folder becomes the .png beside it, in the size that it names.
import { readdirSync, readFileSync } from 'node:fs'
import { chromium } from '@playwright/test'
import { findBrowser } from './browser.mjs'

const folder = 'src/core/brand/images'
const browser = await chromium.launch({ executablePath: await findBrowser() })
const page = await browser.newPage()
const drawings = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
  file.endsWith('.svg'),
)
for (const name of drawings) {
  const drawing = readFileSync(`${folder}/${name}`, 'utf8')
  await page.setContent(`<style>body{margin:0}svg{display:block}</style>${drawing}`)
  const path = `${folder}/${name.replace(/svg$/, 'png')}`
  await page.locator('svg').first().screenshot({ path, omitBackground: true })
}
await browser.close()
