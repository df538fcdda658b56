// Scripts of partners that can't be part of the app. Only the very file that a setting names is run.

/** Address and digest (`sha384-…`) of a script, with a blank between them. */
type ScriptSetting = string

const scripts = new Map<ScriptSetting, Promise<void>>()

/** Loads a script once, however many ask for it; one that failed is loaded anew. */
export function loadScript(setting: ScriptSetting): Promise<void> {
  const loading =
    scripts.get(setting) ??
    new Promise<void>((done, fail) => {
      const [src = '', integrity = ''] = setting.split(' ')
      const script = Object.assign(document.createElement('script'), { src, integrity, crossOrigin: 'anonymous', async: true })
      script.onload = () => done()
      script.onerror = () => {
        script.remove()
        scripts.delete(setting)
        fail(new Error(`The script could not be loaded: ${src}`))
      }
      if (!src.startsWith('https:') || !integrity) fail(new Error('A script needs an https address and a digest'))
      else document.body.append(script)
    })
  scripts.set(setting, loading)
  return loading
}
