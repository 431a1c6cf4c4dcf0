import { fire } from '../../core/fire.ts'
import { LocalString } from '../../core/LocalString.ts'
import { PromptLogic } from './PromptLogic.ts'
import { fitPicture } from './parts/fitPicture.ts'

export interface CountQuestion {
  /** Path of the goods' icon. */
  image: string
  ownCount: string | number
  /** No more than so many, and what the player reads who wants more. */
  most: number
  limit: string
}

/** Asks how many to buy or to sell. What can be afforded is for whoever asks. */
export class CountPanelLogic extends PromptLogic {
  count = 1
  private question!: CountQuestion

  override Init(): void {
    super.Init()
    this.bindAll([
      ['minBtn', 'minBtn', () => this.choose(this.count - 1)],
      ['addBtn', 'addBtn', () => this.choose(this.count + 1)],
      ['okBtn', 'okSprite', this.onOkClick],
      ['close', 'closeBtn', 'COUNT_PANEL_CLOSE_CLICK'],
    ])
  }

  ShowBuyCountPanel(question: CountQuestion): void {
    this.ask(LocalString('Countpanel1'), '要购买多少个', question)
  }

  ShowSellCountPanel(question: CountQuestion): void {
    this.ask('出售', '要出售多少个', question)
  }

  private ask(title: string, text: string, question: CountQuestion): void {
    const { image, ownCount } = question
    this.question = question
    this.count = 1
    this.write('countText', this.count)
    this.write('titleText', title)
    // the icon stands in the gap
    this.write('descText', text + ' '.repeat(10))
    this.write('ownText', `拥有 ${ownCount}个`)
    fitPicture(this._box.get('objectImage'), image, 60)
    this.fitPad(this._box.get('bg'))
    this.Show()
  }

  private choose(count: number): void {
    fire('BUTTON_SOUND')
    const { most, limit, ownCount } = this.question
    this.count = Math.min(Math.max(count, 1), most)
    this.write('countText', this.count)
    this.write('ownText', count > most ? limit : `拥有 ${ownCount}个`)
  }

  private onOkClick(): void {
    fire('BUTTON_SOUND')
    fire('COUNT_PANEL_OK_CLICK', this.count)
  }
}
