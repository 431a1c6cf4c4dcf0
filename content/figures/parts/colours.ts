import { mix } from './pen.ts'

/** Eyes, noses and the lines inside a face. */
export const DARK = '#3a2622'
export const MOUTH = '#a8433c'
export const TONGUE = '#ff9a92'

/** The soft shadow of a colour. */
export const shadeOf = (colour: string): string => mix(colour, '#c46a3c', 0.2)
