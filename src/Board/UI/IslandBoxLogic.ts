import { MenuLogic } from './MenuLogic.ts'

/** The ways out of town. */
export class IslandBoxLogic extends MenuLogic {}
