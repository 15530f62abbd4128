// Draws the app's own pictures: each .svg below src/ becomes the .png beside it, in the size that it names.
import { readdirSync, readFileSync } from 'node:fs'
import { chromium } from '@playwright/test'
import { findBrowser } from './browser.mjs'

const folder = 'src'
/** The font in the weights that the drawings use, embedded because the machine may not have it. */
const fonts = [700, 900].map((weight) => {
  const file = readFileSync(`node_modules/@fontsource/roboto/files/roboto-latin-${weight}-normal.woff2`)
  return `@font-face{font-family:Roboto;font-weight:${weight};src:url(data:font/woff2;base64,${file.toString('base64')})}`
})
const browser = await chromium.launch({ executablePath: await findBrowser() })
const page = await browser.newPage()
const drawings = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
  file.endsWith('.svg'),
)
for (const name of drawings) {
  const drawing = readFileSync(`${folder}/${name}`, 'utf8')
  await page.setContent(`<style>${fonts.join('')}body{margin:0}svg{display:block}</style>${drawing}`)
  await page.evaluate(() => document.fonts.ready)
  const path = `${folder}/${name.replace(/svg$/, 'png')}`
  await page.locator('svg').first().screenshot({ path, omitBackground: true })
}
await browser.close()
