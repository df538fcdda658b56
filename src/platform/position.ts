import { standIn } from './stand-in'

const trialCity = '上海市'
let city: Promise<string | undefined> | undefined

/** The name of the city that the phone is in, if it tells. No browser does; a trial asks once what the phone would say. */
export const locateCity = (): Promise<string | undefined> =>
  (city ??= standIn('获取位置', [trialCity]).then(
    (outcome) => (outcome === 'success' ? trialCity : undefined),
    () => undefined,
  ))
