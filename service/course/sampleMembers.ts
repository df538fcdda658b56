import { day, now } from '../content'
import { purchases } from '../order/purchases'

/** How many days ago sample users joined the beginners' camp: for them it has just begun, is on its last day, and is over. */
const members = { 60006: 0, 60032: 13, 60025: 20 }

// A camp goes on while the service is off, so they begin each run where they stood.
for (const [uid, days] of Object.entries(members)) purchases.put([Number(uid), 101], { time: now() - days * day })
