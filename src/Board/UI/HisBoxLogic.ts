import { MenuLogic } from './MenuLogic.ts'

/** Family, friends and ancestors. */
export class HisBoxLogic extends MenuLogic {}
