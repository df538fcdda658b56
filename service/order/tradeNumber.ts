let count = 0
/** The number of an order or a payment. It begins with the time, so that they stand in their sequence. */
export const tradeNumber = (time = Date.now()): string =>
  new Date(time).toISOString().replace(/\D/g, '') + String(count++ % 1000).padStart(3, '0')
