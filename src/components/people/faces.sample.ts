const faces = Object.values(import.meta.glob<string>('./faces/*.svg', { import: 'default', eager: true, query: '?url' }))

/** What somebody looks like who is made up: always the same. */
export const faceOf = (name: string) => faces[name.charCodeAt(name.length - 1) % faces.length]!
