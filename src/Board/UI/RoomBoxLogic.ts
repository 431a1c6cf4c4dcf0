import { MenuLogic } from './MenuLogic.ts'

/** What can be done at home. */
export class RoomBoxLogic extends MenuLogic {}
