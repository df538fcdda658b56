import { Hono } from 'hono'
import type { CalcuRequest } from '@/api/wealth/calculator'
import { calculate } from '../calculator'

/** The calculation service has an address of its own, and knows no users. */
export const calculator = new Hono()
calculator.post('/calculator/:path{calcu[1-4]}', async (context) => {
  const request = Object.fromEntries(new URLSearchParams(await context.req.text())) as unknown as CalcuRequest
  return context.json(calculate(request))
})
