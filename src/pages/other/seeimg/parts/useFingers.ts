import { computed, reactive, ref } from 'vue'

interface Point {
  x: number
  y: number
}
const largest = 3

/** What fingers do with the pictures: one turns the page or moves a zoomed picture, two zoom it. */
export function useFingers(count: number, first: number) {
  const number = ref(first)
  const picture = reactive({ scale: 1, x: 0, y: 0 })
  const gesture = ref<'' | 'turn' | 'move' | 'zoom'>('')
  /** How far the first finger has gone. */
  const way = reactive({ x: 0, y: 0 })

  const fingers = new Map<number, Point>()
  let from: Point[] = []
  let since = 0
  let scaleBefore = 1

  const isAtEnd = () => (way.x > 0 ? number.value === 0 : number.value === count - 1)
  /** How far the row of pictures follows the finger; with nothing beyond, half as far. */
  const pull = computed(() => (gesture.value === 'turn' ? way.x * (isAtEnd() ? 0.5 : 1) : 0))

  function keepMove(): void {
    if (gesture.value === 'move') Object.assign(picture, { x: picture.x + way.x, y: picture.y + way.y })
  }
  function press({ pointerId, clientX: x, clientY: y, currentTarget, timeStamp }: PointerEvent): void {
    ;(currentTarget as Element).setPointerCapture(pointerId) // a mouse may leave the screen
    keepMove()
    fingers.set(pointerId, { x, y })
    from = [...fingers.values()]
    since = timeStamp
    scaleBefore = picture.scale
    way.x = way.y = 0
    gesture.value = from.length > 1 ? 'zoom' : picture.scale > 1 ? 'move' : 'turn'
  }

  const distance = ([a, b]: Point[]) => Math.hypot(a!.x - b!.x, a!.y - b!.y)
  function move({ pointerId, clientX: x, clientY: y }: PointerEvent): void {
    if (!fingers.has(pointerId)) return
    fingers.set(pointerId, { x, y })
    const now = [...fingers.values()]
    if (gesture.value === 'zoom') {
      const zoomed = scaleBefore + distance(now) / distance(from) - 1
      picture.scale = Math.min(Math.max(zoomed, 1), largest)
    } else if (gesture.value) Object.assign(way, { x: now[0]!.x - from[0]!.x, y: now[0]!.y - from[0]!.y })
  }

  function lift({ pointerId, currentTarget, timeStamp }: PointerEvent): void {
    if (!fingers.delete(pointerId)) return
    if (gesture.value === 'turn') {
      const isFlick = timeStamp - since < 300 && Math.abs(way.x) > 4
      const isFar = Math.abs(way.x) > (currentTarget as Element).clientWidth / 2
      if ((isFlick || isFar) && !isAtEnd()) number.value -= Math.sign(way.x)
    }
    keepMove()
    if (picture.scale === 1) picture.x = picture.y = 0
    gesture.value = ''
  }

  return { number, picture, gesture, way, pull, press, move, lift }
}
