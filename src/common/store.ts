import { createPinia, defineStore } from 'pinia'
import type { UserInfo } from '@/api/account'
import type { CbondScreenFilter } from '@/api/money/screen'
import type { NetworkType } from '@/platform/network'
import { readRecord, readStorage, removeStorage, tabMemory, writeRecord, writeStorage } from '@/platform/storage'
import { isSameSound, silence, type AudioItem, type DownloadMap, type PlayInfo } from './audio/items'
import { getMD } from './filters'
import { settings } from './settings'
import { creatSin } from './utils'

const beijing = { id: 110000, name: '北京' }
/** What is stored of a user beside his downloads and what he is writing. */
const ownKeys = ['userinfo', 'invite_code', 'findMenuAdminMyList', 'latelySelect']
/** Where the details of a project are kept while they are written, until an application has gone through. */
export const detailsKey = 'createProject_details'

const state = () => ({
  sign: '',
  userinfo: {} as UserInfo,
  /** Whose pages and texts are open in this tab, also when his session has ended; empty when they are nobody's. */
  owner: tabMemory.read('owner'),
  /** Unset until start-up's first report. */
  networkType: undefined as NetworkType | undefined,
  /** The push service's name for this device. */
  clientId: '',
  interfaceAddress: settings.apiBase,
  /** Shared links begin with it. */
  publicPath: settings.publicBase,
  /** The invitation code of who has brought the user here. */
  shareCode: '',
  /** Invitation posters drawn for the present user, and the links in them. */
  shareImgList: [] as Blob[],
  shareUrlList: [] as string[],

  audiolist: [] as AudioItem[],
  /** Index in `audiolist` of the item chosen for playing. */
  renderIndex: 0,
  /** The item chosen for playing, as the player is to load it. */
  audio: { ...silence } as PlayInfo,
  /** What the player has loaded, and how far it has come. */
  playinfo: { ...silence } as PlayInfo,
  paused: true,
  /** The user paused; nothing but the user resumes. */
  n_pause: false,
  /** At the end of an item the next one starts. */
  _continue: true,
  /** The mini player is wanted; false once the user has closed it. */
  stopDelete: true,
  downloadAudio: {} as DownloadMap,
  downloadingAudio: {} as DownloadMap,

  /** The city whose people the community tab lists. */
  indexCity: beijing,
  /** Scroll position that the fund comparison grids share. */
  moneyTableScrollLeft: 0,
  /** Which convertible bonds the user looks for; empty until the form has been sent. */
  findFixedIncomeScreenConvertibleBond: {} as Partial<CbondScreenFilter>,
  /** Seconds of reading and of watching club videos that have not earned points yet. */
  findLookTime: 0,
  videoLookTime: 0,
  /** The channels that the community tab and the wealth tab are to open with. */
  findCurrNavName: '',
  wealthCurrName: '',
})

const useStore = defineStore('app', {
  state,
  getters: {
    downloadAudioList: (state): AudioItem[] => state.downloadAudio[state.userinfo.uid ?? ''] ?? [],
    downloadingAudioList: (state): AudioItem[] => state.downloadingAudio[state.userinfo.uid ?? ''] ?? [],
    /** Place of the loaded item in the playlist; 0 when it isn't there. */
    playIndex: ({ audiolist, playinfo }): number =>
      Math.max(
        0,
        audiolist.findIndex(({ edu_id }) => edu_id === playinfo.edu_id),
      ),
    /** The chosen item is the loaded one, be it from the network while its download is there already. */
    renderIsPlay: ({ audio, playinfo }): boolean =>
      audio.edu_id === playinfo.edu_id && isSameSound(audio.originalSrc, playinfo.originalSrc),
  },
  actions: {
    /**
     * Signs the user in, or out when the record has no `uid`. Downloads stay filed under their user.
     * What is open waits for its `owner`, in other tabs too: who leaves by himself owns nothing any more, unlike one whose session has ended.
     */
    changeUserinfo(user: UserInfo, owner = String(user.uid ?? '')) {
      const last = readStorage('owner') || this.owner // a cleared cache names none
      writeStorage('owner', owner || 'nobody') // first, because other tabs follow
      if (last !== owner) removeStorage(detailsKey)
      if (!user.uid || user.uid !== this.userinfo.uid) ownKeys.forEach(removeStorage)
      if (user.uid) writeRecord('userinfo', user)
      this.takeUserinfo(user, owner)
    },
    /** Takes over a user as he is stored. */
    takeUserinfo(user: UserInfo, owner = String(user.uid ?? '')) {
      if (this.owner && this.owner !== owner) {
        tabMemory.clear('form ')
        this.findLookTime = this.videoLookTime = 0
        this.findFixedIncomeScreenConvertibleBond = {}
      }
      this.owner = owner
      tabMemory.write('owner', owner)
      this.userinfo = user
      this.setSign(user.uid ? creatSin(user) : '')
      this.shareImgList = []
      this.indexCity = readRecord(`indexCity.${user.uid}`) ?? beijing
    },
    /** The service remembers the user's city as well, so both must tell the same after a restart. */
    setIndexCity(city: typeof beijing) {
      this.indexCity = city
      if (this.userinfo.uid) writeRecord(`indexCity.${this.userinfo.uid}`, city)
    },
    setSign(sign: string) {
      this.sign = sign
      writeStorage('sign', sign)
    },

    /** Replaces the playlist; with `status` it adds what isn't listed yet. */
    set_audiolist({ data, status }: { data: AudioItem[]; status: boolean }) {
      const listed = new Set(status ? this.audiolist.map(({ edu_id }) => edu_id) : [])
      this.audiolist = [...(status ? this.audiolist : []), ...data.filter(({ edu_id }) => !listed.has(edu_id))]
    },
    remove_audiolist(id: number) {
      const chosen = this.audio.edu_id
      this.audiolist = this.audiolist.filter(({ edu_id }) => edu_id !== id)
      if (chosen !== id) return void (this.renderIndex = this.audiolist.findIndex(({ edu_id }) => edu_id === chosen))
      this.audio = { ...silence }
      this.set_renderIndex(Math.min(this.renderIndex, this.audiolist.length - 1))
    },
    /** Chooses an item. A download of the user's own takes the place of the network address. */
    set_audio(item: AudioItem) {
      const { edu_id, src, title, singer = '', coverImgUrl = '', seconds } = item
      const index = this.audiolist.findIndex((listed) => listed.edu_id === edu_id)
      const download = this.downloadAudioList.find((entry) => entry.edu_id === edu_id)?.src
      const length = seconds && { duration: getMD(seconds), duration_value: seconds }
      this.audio = { ...silence, ...length, edu_id, src: download || src, originalSrc: src, title, singer, coverImgUrl }
      if (index < 0) return
      this.renderIndex = index
      this.audiolist = this.audiolist.map((listed, i) => ({ ...listed, study: i === index ? '学习中' : '' }))
    },
    set_renderIndex(index: number) {
      const item = this.audiolist[index]
      if (item) this.set_audio(item)
    },
    /** Takes over what the player reports. */
    set_playinfo(report: Partial<PlayInfo>) {
      Object.assign(this.playinfo, report)
    },

    /**
     * A download is there. It belongs to the user who asked for it, whoever is signed in by now.
     * Tells whether it stays: a full phone would forget it with the next start.
     */
    setDownloadAudio({ data, user }: { data: AudioItem; user: number | '' }): boolean {
      const downloads = { ...this.downloadAudio, [user]: [data, ...(this.downloadAudio[user] ?? [])] }
      if (!writeRecord('downloadAudio', downloads)) return false
      this.setDownloadingAudio({ data: data.edu_id, user })
      this.downloadAudio = downloads
      return true
    },
    /** A download has started; a number takes that item out again. Nothing of it is stored: what is cut off starts anew. */
    setDownloadingAudio({ data, user }: { data: AudioItem | number; user: number | '' }) {
      const running = this.downloadingAudio[user] ?? []
      this.downloadingAudio[user] = typeof data === 'number' ? running.filter(({ edu_id }) => edu_id !== data) : [data, ...running]
    },
  },
})

/** The state that outlives a page, the same for the whole app. */
export const store = useStore(createPinia())
