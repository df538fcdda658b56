import { standStill } from './page-stack'
import { NotAvailable } from './unavailable'

// What a phone's system does with the app as a whole. A browser does none of it.

export const quitApp = async (): Promise<void> => {
  throw new NotAvailable('quit the app')
}
export async function restartApp(): Promise<void> {
  await standStill() // a step through the history would cancel it
  location.reload()
}

/** Checks the package's origin, installs it, and rejects when either fails. */
export const installPackage = async (_file: Blob): Promise<void> => {
  throw new NotAvailable('install a package')
}

/** Takes away the phone's own picture, which covers the app until the first page is there. */
export const closeSplash = async (): Promise<void> => {
  throw new NotAvailable('cover the app while it starts')
}

export const setStatusBar = async (_style: 'light' | 'dark'): Promise<void> => {
  throw new NotAvailable('colour the status bar')
}

/** What the system started the app with, such as a link "korvani://…". */
let launchArguments = ''
export const readLaunchArguments = (): string => launchArguments
export const clearLaunchArguments = (): void => {
  launchArguments = ''
}

/** Leaves the app for another program: a browser, or else the store or the mailer, which would leave a new tab empty. */
export const openOutside = (address: string): void => {
  window.open(address, address.startsWith('http') ? '_blank' : '_self', 'noopener')
}
