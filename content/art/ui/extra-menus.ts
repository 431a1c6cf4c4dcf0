// Small parts of the phone whose screen is the main menu, and of the wheel of gifts.
import { colour, line, type PictureSource, picture } from '../../kit/draw.ts'
import { paw, tones } from './kit.ts'

export const pictures: PictureSource[] = [
  picture(
    'mainui/menu/phone_ear.png',
    110,
    14,
    `<path d="M7 7h60" ${line(9, tones.lilac.deep)}/><circle cx="96" cy="7" r="6" fill="${tones.lilac.deep}"/>`,
  ),
  picture(
    'mainui/menu/phone_home.png',
    60,
    60,
    `<circle cx="30" cy="30" r="26" fill="${colour.cream}" ${line(5)}/>${paw(tones.lilac.base, 1, 30, 31)}`,
  ),
  // stays upright over the middle of the turning wheel
  picture(
    'lineui/giftBox/hub.png',
    124,
    124,
    `<circle cx="62" cy="62" r="58" fill="${colour.sun}" ${line(7)}/><circle cx="62" cy="62" r="46" fill="#ffe798"/>${paw(tones.sun.deep, 2.1, 62, 64)}`,
  ),
]
