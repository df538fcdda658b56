/** How a figure of the market is coloured, by the number at its start: red above zero, green below, and `zero` for the rest. */
export function riseFall(value: unknown, zero = ''): string {
  const number = Number.parseFloat(String(value)) || 0
  return number > 0 ? 'text-up' : number < 0 ? 'text-down' : zero
}
