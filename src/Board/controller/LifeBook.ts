import { EEvent } from '../../core/EEvent.ts'
import { fire } from '../../core/fire.ts'
import { PEvent } from '../../core/PEvent.ts'
import { EggData } from '../../data/EggData.ts'
import { type EveryDayTaskData, EveryDayTaskDataType, type PetData, type TargetData } from '../../data/records.ts'
import { award, credit, jewels, kindShareAward, taskAward } from '../../data/rules/awards.ts'
import type { Method } from '../../engine/index.ts'
import { giveAward } from '../../events/idioms/award.ts'
import { requestShare } from '../../services/requests.ts'
import { ShareManager } from '../../services/ShareManager.ts'
import { above } from '../../sim/above.ts'
import { board, Concern, data } from './Concern.ts'
import { wayToTarget, wayToTask } from './challenges.ts'

/** The life book: the day's tasks, the challenges of growing up, and the kinds of pets that were met. */
export class LifeBook extends Concern {
  override InitMainUIListrner(): void {
    this.attend('button', { [EEvent.LIFEBTN_CLICK]: this.onLifeBoxClick })
  }

  onLifeBoxClick(): void {
    fire(EEvent.PAUSE_GAME)
    board().InitAwardBox()
    this.attend('book', {
      [EEvent.LIFEBOX_PANEL_ALL_GIFE_BOX_CLICK]: this.onLifeBoxAllGifeClick,
      [EEvent.LIFEBOX_PANEL_CHANGE_CLICK]: this.onLifeBoxChange,
      [EEvent.LIFEBOX_PANEL_ITEM_CLICK]: this.onLifeBoxItemClick,
      [EEvent.LIFEBOX_PANEL_GROW_ITEM_CLICK]: this.onGrowItemClick,
      [EEvent.LIFEBOX_PANEL_GROW_CHANGE_CLICK]: this.onGrowChange,
      [EEvent.LIFEBOX_PANEL_GROWING_CLICK]: this.onGrowpingClick,
      [EEvent.LIFEBOX_PANEL_CLOSE_CLICK]: this.onLifeBoxCloseClick,
      [EEvent.LIFE_PET_DETAIL_SHARE_CLICK]: this.onLiftPetDetailShareClick,
      [EEvent.LIFEBOX_PANEL_GROW_AD_CLICK]: this.onLifeBoxGrowAdClick,
      [EEvent.LIFEBOX_PANEL_GROW_SPEED_CLICK]: () => board().InitAndShowSpeedBox(),
      [EEvent.SPEEDBOX_UNLOCK_CLICK]: this.onSpeedUnlock,
    })
    board().InitAndShowLifeBoxPanel()
  }

  // --- closing --------------------------------------------------------------------------------------------------------------

  /** The game stays paused: whoever comes next lets it go on. */
  CloseLifeBox(): void {
    this.free('book')
    board().CloseLifeBoxPanel()
    board().CloseAwardBox()
  }

  onLifeBoxCloseClick(): void {
    fire(EEvent.RESUME_GAME)
    this.CloseLifeBox()
    this.logic.welcomePage.showRandomEnterEvent()
  }

  /** The player has something better to do than to watch a story. */
  onLifeBoxCloseWithoutEvent(): void {
    this.logic.welcomePage.NeedShowEnterRandomEvent = false
    fire(EEvent.RESUME_GAME)
    this.CloseLifeBox()
  }

  // --- the day's tasks ------------------------------------------------------------------------------------------------------

  onLifeBoxItemClick(task: EveryDayTaskData): void {
    if (data().isAwardEveryDayTask(task)) return
    if (data().isFinishEveryDayTask(task)) {
      data().setAwardEveryDayTask(task)
      board().InitAwardPanel(taskAward(task))
      board().ShowAwardPanel()
      fire(EEvent.LIFEBOX_PANEL_REFRESH)
    } else if (task.type === EveryDayTaskDataType.SHOP || task.type === EveryDayTaskDataType.AD) {
      this.CloseLifeBox()
      board().InitAndShowPayShopBox()
    } else {
      this.leaveFor(wayToTask(this.logic, task))
    }
  }

  /** Five tasks done: coins, and jewels after them. */
  onLifeBoxAllGifeClick(): void {
    if (EggData.playerInfo.everyDayTaskAllFinishGife || !data().canGetEveryDayTaskAllGife()) return
    data().getEveryDayTaskAllGife()
    const [first, second] = [award('chestCoins'), award('chestJewels')]
    credit(first)
    credit(second)
    giveAward(this, first, () => {
      board().InitAwardPanel(second)
      board().ShowAwardPanel()
    })
  }

  // --- exchanging what the player does not like -----------------------------------------------------------------------------

  onLifeBoxChange(task: EveryDayTaskData): void {
    this.exchange(task, (chosen: EveryDayTaskData) => {
      if (data().isAwardEveryDayTask(chosen) || data().isFinishEveryDayTask(chosen)) return
      data().changeEveryDayTask(chosen)
      fire(EEvent.LIFEBOX_PANEL_REFRESH)
    })
  }

  onGrowChange(target: TargetData): void {
    this.exchange(target, (chosen: TargetData) => {
      if (data().isFinishGrowRecord(chosen)) return
      data().changeTargetTask(chosen)
      fire(EEvent.LIFEBOX_PANEL_REFRESH)
    })
  }

  /** The box has taken its price when it says that it is finished. */
  private exchange(challenge: EveryDayTaskData | TargetData, finish: Method): void {
    this.attend('exchange', {
      [EEvent.EXCHANGE_TASK_FINISH]: finish,
      [EEvent.EXCHANGE_HINT_BOX_CLOSE]: () => {
        this.free('exchange')
        board().HideExchangeTaskBox()
      },
    })
    board().InitAndShowExchangeTaskBox(challenge)
  }

  // --- growing up -----------------------------------------------------------------------------------------------------------

  onGrowItemClick(target: TargetData): void {
    if (data().isFinishGrowRecord(target)) fire(EEvent.BUTTON_SOUND)
    else this.leaveFor(wayToTarget(this.logic, target))
  }

  /** All challenges are met. A youth is sent on its way, a child is grown. */
  onGrowpingClick(): void {
    const { data: kind, beginUpgrade } = EggData.petInfo
    if (kind.isChild()) this.grow()
    if (!kind.isYouth() || beginUpgrade) return
    data().setBeginUpgradeTime()
    board().RefreshLifeBoxPanel()
  }

  /** An ad has been watched. */
  onLifeBoxGrowAdClick(): void {
    if (EggData.petInfo.adSpeedAdd) data().setLastAdUpgradeTime()
    else data().adSetFirstAdUpgradeTime()
    if (data().IsTimeToUpgradeType()) this.grow()
  }

  /** Jewels have been paid. */
  onSpeedUnlock(): void {
    data().setTimeToUpgrade()
    board().HideSpeedBox()
    this.grow()
  }

  private grow(): void {
    fire(EEvent.RESUME_GAME)
    this.CloseLifeBox()
    this.logic.petEvents.showEvent(PEvent.OnUpgrade)
  }

  // --- showing a kind of pet to friends ---------------------------------------------------------------------------------------

  onLiftPetDetailShareClick(kind: PetData): void {
    const send = () => ShareManager.getInstance().Share('快来和我一起玩吧！', `share=petdetail${kind.id}`, '')
    requestShare(this, send, () => {
      this.thank(kind)
      above.tasks().setEveryDayRecord(EveryDayTaskDataType.SHARE, 1)
    })
  }

  /** Jewels for the first time that a kind is shown. */
  private thank(kind: PetData): void {
    if (data().IsSharePetDetail(kind.id)) return
    data().SharePetDetail(kind.id)
    this.once(EEvent.AWARD_PANEL_HIDE, () => fire(EEvent.LIFE_PET_DETAIL_SHARE_FINISH))
    fire(EEvent.SHOW_AWARD_ANIMATION_BOX, jewels(kindShareAward(kind), '分享宠物'))
  }

  // --- to where a challenge can be met ----------------------------------------------------------------------------------------

  /** A text says why there is no way; nothing means that there is nowhere to go. */
  private leaveFor(way: (() => void) | string | undefined): void {
    if (typeof way === 'string') {
      fire(EEvent.SHOW_TOAST, way)
    } else if (way) {
      this.onLifeBoxCloseWithoutEvent()
      way()
    }
  }
}
