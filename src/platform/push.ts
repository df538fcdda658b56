import { NotAvailable } from './unavailable'

export interface PushMessage {
  title?: string
  content?: string
  payload?: string
  aps?: { alert?: { title?: string; intent?: string } }
}

// A browser gets no push messages, so the handlers are never called here.

export const getPushClientId = async (): Promise<string> => {
  throw new NotAvailable('receive push messages')
}
export const onPushClick = (_handler: (message: PushMessage) => void): void => {}
export const onPushReceive = (_handler: (message: PushMessage) => void): void => {}
export const createNotification = (_notification: { title?: string; content?: string; payload?: string }): void => {}
export const clearNotifications = (): void => {}
