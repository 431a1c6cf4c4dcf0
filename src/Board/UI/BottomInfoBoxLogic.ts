import { DispatchManager } from '../../core/DispatchManager.ts'
import { fire } from '../../core/fire.ts'
import { tweens } from '../../engine/index.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'
import { NeedGauge, needs } from './parts/NeedGauge.ts'

/** The pet's four needs below the room. What a tap on one starts is the controller's affair. */
export class BottomInfoBoxLogic extends BasePanelLogic {
  private gauges: NeedGauge[] = []

  override Init(): void {
    super.Init()
    this.gauges = Object.values(needs).map((need) => new NeedGauge(this._box, need, true))
    for (const gauge of this.gauges) {
      DispatchManager.getInstance().On(gauge.need.changed, this, this.onNeedChange, [gauge])
    }
    this.UpdateInfo()
    for (const gauge of this.gauges) {
      gauge.draw()
      this.bindBtn(gauge.box, this.onGaugeClick, { face: gauge.face, bound: [gauge] })
    }
  }

  override Show(): void {
    this.UpdateInfo()
    for (const { box } of this.gauges) box.visible = true
  }

  override Hide(): void {
    for (const { box } of this.gauges) box.visible = false
  }

  /** Announces every need that is not up to date here, for all who show it. */
  UpdateInfo(): void {
    for (const gauge of this.gauges) if (gauge.isBehind) fire(gauge.need.changed)
  }

  override onUpdate(): void {
    for (const gauge of this.gauges) gauge.advance()
  }

  private onNeedChange(gauge: NeedGauge): void {
    gauge.follow(false)
  }

  /** Says the percentage for a moment. */
  private onGaugeClick(gauge: NeedGauge): void {
    fire('BUTTON_SOUND')
    gauge.draw(gauge.live)
    const { text } = gauge
    const complete = () => {
      text.visible = false
    }
    text.alpha = 1
    text.visible = true
    tweens.to(text, { alpha: 0 }, 100, { delay: 300, complete })
  }
}
