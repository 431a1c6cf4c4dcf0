import type { PanelName } from '../../src/Board/panels/panels.ts'

/** What else a panel can show, by the tab that turns to it. */
export const pages: Partial<Record<PanelName, readonly string[]>> = {
  shop: ['thingsBtn4', 'clothBtn4', 'fitBtn4'],
  pedlar: ['sellBtn3'],
  bag: ['treasureBtn'],
  wardrobe: ['clothBtn'],
  lifeBook: ['growBtn', 'photoBtn'],
}
