/** A setting that isn't listed here fails the type check. */
interface ViteTypeOptions {
  strictImportMetaEnv: unknown
}
interface ImportMetaEnv {
  readonly VITE_API_BASE?: string
  readonly VITE_PUBLIC_BASE?: string
  readonly VITE_OBJECT_STORE?: string
  readonly VITE_PICTURE_BASE?: string
  readonly VITE_CALCULATOR?: string
  readonly VITE_SERVICE_WECHAT_ID?: string
  readonly VITE_EDITOR_MAIL?: string
  readonly VITE_EDITOR_WECHAT?: string
  readonly VITE_ASSISTANT_WECHAT?: string
  readonly VITE_ASSISTANT_CODE?: string
  readonly VITE_SERVICE_TELEPHONE?: string
  readonly VITE_JOIN_FORM?: string
  readonly VITE_PUSH_PRIVACY_PAGE?: string
  readonly VITE_HLS_LIBRARY?: string
  readonly VITE_HOSTED_PLAYER?: string
  readonly VITE_APP_STORE_ID?: string
  readonly VITE_PACKAGE_ID?: string
}

/** An icon as SVG text, for pictures that are drawn from it. */
declare module '~icons/mingcute/*?raw' {
  const svg: string
  export default svg
}
