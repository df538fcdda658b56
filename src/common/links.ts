import { pages } from '@/pages'
import { openPage, switchTab } from '@/platform/page-stack'
import { settings } from './settings'

const isTab = (path: string) => pages.some((page) => page.tab && `/${page.path}` === path.split('?')[0])

/** Opens a page by its path, a tab by switching to it. */
export const goTo = (path: string): void => void (isTab(path) ? switchTab(path) : openPage(path))

/** The web address when it is safe to show; undefined for scripts, files and the like. */
export function webAddress(address = ''): string | undefined {
  try {
    const url = new URL(address)
    return url.protocol === 'https:' || url.protocol === 'http:' ? url.href : undefined
  } catch {
    return undefined
  }
}

/** Follows a link in a text: the app's own pages open as pages, everything else in the web view. */
export function openLink(href: string): void {
  const own = href.startsWith(settings.publicBase)
    ? `/${href.slice(settings.publicBase.length).replace(/^\//, '')}`
    : href.replace(/^#/, '')
  if (/^\/pages\//.test(own)) goTo(own)
  else if (webAddress(href)) void openPage('/pages/other/webview/webview', { src: href, title: ' ' })
}
