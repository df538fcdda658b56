/** What a reminder is set for. */
export const bond = { name: '信石转债', code: '113929', premium: '0.10%' }
