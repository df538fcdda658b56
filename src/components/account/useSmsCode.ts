import { computed, ref, type ComputedRef } from 'vue'
import { failureText } from '@/common/ajax'
import { store } from '@/common/store'
import { $md5 } from '@/common/utils'
import { useCountdown } from '@/composables/useCountdown'
import { useOnce } from '@/composables/useOnce'
import { systemInfo } from '@/platform/system'
import { $showTips } from '@/platform/toast'
import { hasFourSigns, hasPhone, type FormRow, type Values } from './formRow'

interface SmsCode {
  /** The address of the drawn code. */
  picture: ComputedRef<string>
  /** Has a new one drawn. */
  getYcode: () => void
  /** Whether a code can be asked for now. */
  dcodeAct: ComputedRef<boolean>
  /** Seconds until it can be asked for again; undefined at rest. */
  wait: ComputedRef<number | undefined>
  getDcode: () => void
}

/** Codes by text message. Each is asked for with what stands in a drawn picture. */
export function useSmsCode(form: () => FormRow, values: Values, focus: (field: 'ycode' | 'dcode') => void): SmsCode {
  const imgcodekey = ref('')
  const getYcode = () => void (imgcodekey.value = $md5(Date.now() + systemInfo().deviceId))
  getYcode()

  const end = ref(0)
  const countdown = useCountdown(end)
  const isFilled = computed(() => (form().dcodeAct ?? ((values) => hasPhone(values) && hasFourSigns(values)))(values))

  const { busy, start } = useOnce(async () => {
    const { sendCode, codeFailed, failureTime } = form()
    const focused = document.activeElement
    const goTo = (field: 'ycode' | 'dcode') => document.activeElement === focused && focus(field) // he may be typing elsewhere by now
    try {
      await sendCode?.(values, { imgcode: values.ycode, imgcodekey: imgcodekey.value })
      $showTips('短信已发送至您的手机')
      end.value = Math.floor(Date.now() / 1000) + 61 // from 60 down to 0
      goTo('dcode')
    } catch (error) {
      const text = failureText(error, codeFailed)
      if (text) $showTips(text, failureTime)
      getYcode()
      values.ycode = ''
      goTo('ycode')
    }
  })

  return {
    picture: computed(() => `${store.interfaceAddress}/System/imgCode?imgcodekey=${imgcodekey.value}`),
    getYcode,
    dcodeAct: computed(() => isFilled.value && countdown.value.ended && !busy.value),
    wait: computed(() => (countdown.value.ended ? undefined : Number(countdown.value.mm) * 60 + Number(countdown.value.ss) - 1)),
    getDcode() {
      if (!countdown.value.ended) return
      if (isFilled.value) void start()
      else $showTips(form().codeHint ?? '请输入正确的手机号或验证码')
    },
  }
}
