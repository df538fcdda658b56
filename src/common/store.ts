import { createPinia, defineStore } from 'pinia'
import type { UserInfo } from '@/api/records'
import type { NetworkType } from '@/platform/network'
import { removeStorage, writeRecord, writeStorage } from '@/platform/storage'
import { settings } from './settings'

/** An item of the playlist, or a downloaded one. */
export interface AudioItem {
  edu_id: number
  src: string
  title: string
  singer?: string
  coverImgUrl?: string
  time?: string
  study?: string
  task_id?: number | string
}

/** User id (empty for a guest) to that user's list. */
export type DownloadMap = Record<string, AudioItem[]>

const state = () => ({
  sign: '',
  userinfo: {} as UserInfo,
  /** Unset until start-up's first report. */
  networkType: undefined as NetworkType | undefined,
  /** The push service's name for this device. */
  clientId: '',
  interfaceAddress: settings.apiBase,
  /** Shared links begin with it. */
  publicPath: settings.publicBase,
  shareCode: '',
  /** Invitation posters drawn for the present user, and the links in them. */
  shareImgList: [] as string[],
  shareUrlList: [] as string[],
  downloadAudio: {} as DownloadMap,
  downloadingAudio: {} as DownloadMap,
  /** The city whose people the community tab lists. */
  indexCity: { id: 110000, name: '北京' },
  /** Scroll position that the fund comparison grids share. */
  moneyTableScrollLeft: 0,
  findFixedIncomeScreenConvertibleBond: {} as Record<string, unknown>,
  /** Seconds of reading and of watching club videos that have not earned points yet. */
  findLookTime: 0,
  videoLookTime: 0,
  /** The channel that the wealth tab is to open with. */
  wealthCurrName: '',
})
type State = ReturnType<typeof state>

const useStore = defineStore('app', {
  state,
  getters: {
    downloadAudioList: (state): AudioItem[] => state.downloadAudio[state.userinfo.uid ?? ''] ?? [],
    downloadingAudioList: (state): AudioItem[] => state.downloadingAudio[state.userinfo.uid ?? ''] ?? [],
  },
  actions: {
    switchState<Name extends keyof State>({ who, data }: { who: Name; data: State[Name] }) {
      Object.assign(this, { [who]: data })
    },
    /** Signs the user in, or out when the record has no `uid`. Downloads stay filed under their user. */
    changeUserinfo(user: UserInfo) {
      this.userinfo = user
      this.shareImgList = []
      if (user.uid) return void writeRecord('userinfo', user)
      for (const key of ['userinfo', 'invite_code', 'findMenuAdminMyList']) removeStorage(key)
      this.setSign('')
    },
    setSign(sign: string) {
      this.sign = sign
      writeStorage('sign', sign)
    },

    /** `key` true puts the whole map back at start-up; one item has finished downloading; a list replaces the user's. */
    setDownloadAudio({ data, key = false }: { data: AudioItem | AudioItem[] | DownloadMap; key?: boolean }) {
      const user = this.userinfo.uid ?? ''
      if (key) this.downloadAudio = data as DownloadMap
      else if (Array.isArray(data)) this.downloadAudio[user] = data
      else {
        const item = data as AudioItem
        this.downloadAudio[user] = [item, ...this.downloadAudioList]
        this.downloadingAudio[user] = this.downloadingAudioList.filter(({ edu_id }) => edu_id !== item.edu_id)
      }
      writeRecord('downloadingAudio', this.downloadingAudio)
      writeRecord('downloadAudio', this.downloadAudio)
    },
    /** A number takes that item off the user's running downloads; one item has started; a list replaces them. */
    setDownloadingAudio({ data, key = false }: { data: number | AudioItem | AudioItem[] | DownloadMap; key?: boolean }) {
      const user = this.userinfo.uid ?? ''
      if (key) this.downloadingAudio = data as DownloadMap
      else if (typeof data === 'number') this.downloadingAudio[user] = this.downloadingAudioList.filter(({ edu_id }) => edu_id !== data)
      else this.downloadingAudio[user] = Array.isArray(data) ? data : [data as AudioItem, ...this.downloadingAudioList]
      writeRecord('downloadingAudio', this.downloadingAudio)
    },
  },
})

/** The state that outlives a page, the same for the whole app. */
export const store = useStore(createPinia())
