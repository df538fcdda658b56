import { serve } from '@hono/node-server'
import { app } from './server'

const { HOST, PORT = '8080' } = process.env

function stop(reason: string): never {
  console.error(reason)
  process.exit(1)
}

const port = Number(PORT || 8080)
if (!(Number.isInteger(port) && port > 0 && port < 65536)) stop(`PORT is a number from 1 to 65535, not ${PORT}.`)
const reasons: Record<string, string> = {
  EADDRINUSE: `Port ${port} is taken; PORT chooses another.`,
  EACCES: `Port ${port} is not for everybody; PORT chooses another.`,
}
// Everybody knows the sample users' password: others get in only where HOST lets them.
serve({ fetch: app.fetch, port, hostname: HOST || '127.0.0.1' }, () => console.log(`Korvani: http://${HOST || 'localhost'}:${port}/`)).on(
  'error',
  ({ code = '', message }: NodeJS.ErrnoException) => stop(reasons[code] ?? `HOST is no address of this machine: ${message}`),
)
