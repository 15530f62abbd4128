// The preview's build and its server: the app in a browser, and the simulated back ends beside it.
import { getRequestListener } from '@hono/node-server'
import react from '@vitejs/plugin-react'
import { defineConfig, runnerImport } from 'vite'

// `.web` files first, in our code and in packages alike.
const extensions = ['.web.tsx', '.web.ts', '.web.jsx', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.json']
const define = { __DEV__: 'true', global: 'globalThis' }
const port = Number(process.env.PORT || 8080)
const pages = ['index', 'device', 'gallery']

export default defineConfig({
  root: 'preview',
  plugins: [react({ compiler: true }), backEnds()],
  define,
  resolve: { alias: { 'react-native': 'react-native-web' }, extensions },
  // Some packages import phone-only names that react-native-web lacks and the browser never uses.
  optimizeDeps: {
    rolldownOptions: { shimMissingExports: true, resolve: { extensions }, transform: { define } },
  },
  build: {
    outDir: '../dist/preview',
    emptyOutDir: true,
    chunkSizeWarningLimit: 5000,
    rolldownOptions: {
      shimMissingExports: true,
      input: pages.map((page) => `${import.meta.dirname}/preview/${page}.html`),
    },
  },
  server: { port, strictPort: true },
  preview: { port, strictPort: true },
})

/** Answers /worlds and /pictures from `backends/`; while developing, a changed file takes effect at once. */
function backEnds() {
  const file = `${import.meta.dirname}/backends/app.ts`
  const answer = (load) => {
    let made = {}
    return async (request, response, next) => {
      if (!/^\/(worlds|pictures)\//.test(request.url)) return next()
      const { createBackEnds } = await load()
      if (made.by !== createBackEnds)
        made = { by: createBackEnds, listen: getRequestListener(createBackEnds().fetch) }
      return made.listen(request, response)
    }
  }
  return {
    name: 'simulated-back-ends',
    configureServer: ({ middlewares, ssrLoadModule }) =>
      void middlewares.use(answer(() => ssrLoadModule(file))),
    configurePreviewServer({ middlewares }) {
      const loaded = runnerImport(file, { configFile: false, logLevel: 'error' }).then(({ module }) => module)
      middlewares.use(answer(() => loaded))
    },
  }
}
