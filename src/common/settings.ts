// What a build for a real service sets in its environment; without VITE_API_BASE the app talks to the local service beside it.
const env = import.meta.env

/** Stand-ins for what only a phone and its partners give (login, payment, sharing) are part of trial builds alone. */
export const isTrial = !env.VITE_API_BASE

export const settings = {
  apiBase: env.VITE_API_BASE ?? '/v150',
  publicBase: env.VITE_PUBLIC_BASE ?? `${location.origin}${env.BASE_URL}#/`,
  /** Takes uploaded pictures. */
  objectStore: env.VITE_OBJECT_STORE ?? '/store',
  /** An uploaded picture's address is this and its key. */
  pictureBase: env.VITE_PICTURE_BASE ?? `${location.origin}/store/`,
  /** The calculation service of savings plans. */
  calculator: env.VITE_CALCULATOR ?? '/calculator',
  serviceWechatId: env.VITE_SERVICE_WECHAT_ID ?? 'korvani-service',
  editorMail: env.VITE_EDITOR_MAIL ?? 'editor@korvani.example',
  editorWechatId: env.VITE_EDITOR_WECHAT ?? 'korvani_editor',
  /** Who helps authors into the creator programme, and the picture of his QR code. */
  assistantWechatId: env.VITE_ASSISTANT_WECHAT ?? 'korvani_helper',
  assistantCode: env.VITE_ASSISTANT_CODE ?? '/picture/qr/korvani_helper.svg',
  /** The outside form of people who want to run the business in a city; empty when there is none. */
  joinForm: env.VITE_JOIN_FORM ?? '',
  pushPrivacyPage: env.VITE_PUSH_PRIVACY_PAGE ?? 'https://docs.getui.com/privacy',
  /** Scripts of a partner who hosts videos, each with its digest; without them no such video plays. */
  hlsLibrary: env.VITE_HLS_LIBRARY ?? '',
  hostedPlayer: env.VITE_HOSTED_PLAYER ?? '',
  /** Of the customer service. */
  serviceTelephone: env.VITE_SERVICE_TELEPHONE ?? (isTrial ? '400-000-0000' : ''),
  appStoreId: env.VITE_APP_STORE_ID ?? '',
  packageId: env.VITE_PACKAGE_ID ?? '',
}
