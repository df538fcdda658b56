/** This device can't do it. */
export class NotAvailable extends Error {
  constructor(what: string) {
    super(`This device can't ${what}`)
  }
}
