import { serve } from '@hono/node-server'
import { app } from './server'

const port = Number(process.env.PORT) || 8080
const server = serve({ fetch: app.fetch, port }, () => console.log(`Korvani: http://localhost:${port}/`))
server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error
  console.error(`Port ${port} is taken; PORT chooses another.`)
  process.exit(1)
})
