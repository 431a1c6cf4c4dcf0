import { Constant } from '../../core/Constant.ts'
import { fire } from '../../core/fire.ts'
import type { ItemInfo } from '../../core/ItemInfo.ts'
import { DataManager } from '../../data/DataManager.ts'
import { EggData } from '../../data/EggData.ts'
import type { List, Point } from '../../engine/index.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { bind } from '../panels/feel.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'
import { BagItem } from './Item/BagItem.ts'
import { TreasureItem } from './Item/TreasureItem.ts'

const tabs = {
  itemBtn: { list: 'bagItemList', opened: '打开道具', event: 'BAG_ITEM_TAG_CLICK' },
  treasureBtn: { list: 'treasureItemList', opened: '打开珍藏', event: 'BAG_TREASURE_TAG_CLICK' },
} as const

type Tab = keyof typeof tabs

/** The bag: what the player has, and all treasures of the game, found or not. */
export class BagPanelLogic extends BasePanelLogic {
  private items!: List
  private treasures!: List

  override Init(): void {
    super.Init()
    this.bindClose(this._box.get('close'), this.onCloseClick)
    this.items = this._box.get('bagItemList')
    this.items.rowClass = BagItem
    this.treasures = this._box.get('treasureItemList')
    this.treasures.rowClass = TreasureItem
    this._box.get('treasureBtnDot').visible = false
    for (const tab of Object.keys(tabs)) this._box.get(tab).on('click', this, this.onTabClick, [tab])
    bind(this.items, this.treasures)
    this.turnTo('itemBtn')
  }

  override Show(): void {
    const data = DataManager.getInstance()
    this.items.data = data.getBagItemInfo()
    this.treasures.data = data.getTreasureInfo()
    this.showHint()
    this.fitPad(this._box.get('bg'))
    super.Show()
    fire('BANNER_SHOW')
    fire('BAG_SHOW')
    TrackingManager.getInstance().OnEventStartPlay('打开背包')
  }

  override Hide(): void {
    super.Hide()
    fire('CLOSE_SOUND')
  }

  override onDestroy(): void {
    fire('BANNER_HIDE')
  }

  // --- tabs -----------------------------------------------------------------------------------------------------------------

  private onTabClick(chosen: Tab): void {
    fire('NEXT_SOUND')
    this.turnTo(chosen)
  }

  private turnTo(chosen: Tab): void {
    this.markTab(Object.keys(tabs), chosen)
    for (const [tab, { list }] of Object.entries(tabs)) this._box.get(list).visible = tab === chosen
    this.showHint()
    TrackingManager.getInstance().OnEventStartPlay(tabs[chosen].opened)
    fire(tabs[chosen].event)
  }

  private showHint(): void {
    this._box.get('nobagHint').visible = this.items.visible && this.items.data.length === 0
  }

  updateDotArray(): void {
    this._box.get('treasureBtnDot').visible = EggData.playerInfo.showDotArry.includes(Constant.TREASURE)
  }

  scrollTreasure(id: number): void {
    const index = (this.treasures.data as ItemInfo[]).findIndex(({ data }) => data.id === id)
    if (index >= 0) this.treasures.scrollTo(index)
  }

  private onCloseClick(): void {
    fire('BANNER_HIDE')
    fire('BAG_PANEL_CLOSE_CLICK')
  }

  // --- where the tutorial points --------------------------------------------------------------------------------------------

  getItemTagPos(): Point {
    return this._box.get('itemBtn').toStage(-10, 10)
  }

  getbagItemPos(): Point {
    return this.items.toStage(0, 0)
  }
}
