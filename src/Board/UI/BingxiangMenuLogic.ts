import { EggData } from '../../data/EggData.ts'
import type { Box, List, Point } from '../../engine/index.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { grow } from '../panels/feel.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'
import { BingxiangItem } from './Item/BingxiangItem.ts'

/** The fridge: the foods that the player keeps, and the way to the restaurant. */
export class BingxiangMenuLogic extends BasePanelLogic {
  private bg!: Box
  private resturant!: Box
  private bingxiangtItemList!: List
  private nofoodHint!: Box

  override Init(): void {
    super.Init()
    this.bg = this._box.get('bg')
    this.resturant = this._box.get('resturant')
    this.nofoodHint = this._box.get('nofoodHint')
    this.bingxiangtItemList = this._box.get('bingxiangtItemList')
    this.bingxiangtItemList.rowClass = BingxiangItem
    this.bindBtn(this._box.get('qmBtn'), this.onQmClick)
    this.bindClose(this._box.get('closeBingxiangBtn'), this.onCloseClick)
    this.bindBtn(this.resturant, this.onResturantClick, { face: this.resturant.get('resturantBtn') })
    this.lookInside()
  }

  override Show(): void {
    this.lookInside()
    this.fitPad(this.bg)
    grow(this.bg, 0.5)
    super.Show()
    TrackingManager.getInstance().OnEventStartPlay('打开冰箱')
  }

  private lookInside(): void {
    const foods = EggData.bagModel.GetBingXiangArr()
    this.bingxiangtItemList.visible = foods.length > 0
    this.nofoodHint.visible = foods.length === 0
    this.bingxiangtItemList.data = foods
  }

  private onQmClick(): void {
    this.answer('BINGXIANG_PANEL_QM_CLICK')
  }

  private onCloseClick(): void {
    this.answer('BINGXIANG_PANEL_CLOSE_CLICK')
  }

  private onResturantClick(): void {
    this.answer('BINGXIANG_RESTURANT_CLICK')
  }

  /** Where the tutorial points: around the way to the restaurant. */
  GetResturantBtnPos(): Point {
    return this.resturant.toStage(-20, -20)
  }
}
