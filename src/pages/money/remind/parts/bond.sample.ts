/** What a reminder is set for. */
export const bond = { name: '云坡转债', code: '127913', premium: '0.10%' }
