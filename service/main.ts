import { networkInterfaces } from 'node:os'
import { serve } from '@hono/node-server'
import { app } from './server'

const { HOST, PORT } = process.env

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
/** Where others find this machine, when it listens to them all. */
const outside = Object.values(networkInterfaces())
  .flatMap((addresses) => addresses ?? [])
  .find(({ family, internal }) => family === 'IPv4' && !internal)?.address
const shown = HOST === '0.0.0.0' ? (outside ?? 'localhost') : HOST || 'localhost'
// Everybody knows the sample users' password: others get in only where HOST lets them.
serve({ fetch: app.fetch, port, hostname: HOST || '127.0.0.1' }, () => console.log(`Korvani: http://${shown}:${port}/`)).on(
  'error',
  ({ code = '', message }: NodeJS.ErrnoException) => stop(reasons[code] ?? `HOST is no address of this machine: ${message}`),
)
