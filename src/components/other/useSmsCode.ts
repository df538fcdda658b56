import { computed, ref, type ComputedRef, type Ref } from 'vue'
import { failureText } from '@/common/ajax'
import { $showTips } from '@/common/methods'
import { store } from '@/common/store'
import { $md5 } from '@/common/utils'
import { useCountdown } from '@/composables/useCountdown'
import { useOnce } from '@/composables/useOnce'
import { systemInfo } from '@/platform/system'
import { hasFourSigns, hasPhone, type AccountForm, type Values } from './accountForm'

interface SmsCode {
  /** The address of the drawn code. */
  picture: Ref<string>
  renewPicture: () => void
  ready: ComputedRef<boolean>
  /** Seconds until a code can be asked for again; undefined at rest. */
  left: ComputedRef<number | undefined>
  ask: () => Promise<void>
}

/** Codes by text message for a form: each is asked for with what stands in a drawn picture. */
export function useSmsCode(form: () => AccountForm, values: Values, focus: (field: 'ycode' | 'dcode') => void): SmsCode {
  const imgcodekey = ref('')
  const renewPicture = () => void (imgcodekey.value = $md5(Date.now() + systemInfo().deviceId))
  renewPicture()

  const end = ref(0)
  const countdown = useCountdown(end)
  const ready = computed(() => (form().codeReady ?? ((values) => hasPhone(values) && hasFourSigns(values)))(values))

  const { start } = useOnce(async () => {
    const { sendCode, codeFailed, failureTime } = form()
    try {
      await sendCode?.(values, { imgcode: values.ycode, imgcodekey: imgcodekey.value })
      $showTips('短信已发送至您的手机')
      end.value = Math.floor(Date.now() / 1000) + 61 // the 0 stands for a second too
      focus('dcode')
    } catch (error) {
      const text = failureText(error, codeFailed)
      if (text) $showTips(text, failureTime)
      renewPicture()
      values.ycode = ''
      focus('ycode')
    }
  })

  return {
    picture: computed(() => `${store.interfaceAddress}/System/imgCode?imgcodekey=${imgcodekey.value}`),
    renewPicture,
    ready,
    left: computed(() => (countdown.value.ended ? undefined : Number(countdown.value.mm) * 60 + Number(countdown.value.ss) - 1)),
    async ask() {
      if (!countdown.value.ended) return
      if (ready.value) await start()
      else $showTips('请输入正确的手机号或验证码')
    },
  }
}
