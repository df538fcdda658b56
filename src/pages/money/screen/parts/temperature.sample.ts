/** How dear shares are on the mainland. */
export const temperature = '33.97°C'
