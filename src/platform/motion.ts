/** Whether the user has asked his phone for less motion. Styles heed that by themselves, scripts don't. */
export const wantsStillness = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches

/** How the app scrolls to a place while the user looks on. */
export const scrollBehavior = (): ScrollBehavior => (wantsStillness() ? 'instant' : 'smooth')
