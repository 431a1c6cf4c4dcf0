import { AdNGoldSelectBoxType } from '../../core/AdNGoldSelectBoxType.ts'
import { Constant } from '../../core/Constant.ts'
import { EEvent } from '../../core/EEvent.ts'
import { fire } from '../../core/fire.ts'
import { PEvent } from '../../core/PEvent.ts'
import { whenAwake } from '../../events/idioms/wakefulness.ts'
import { ShareManager } from '../../services/ShareManager.ts'
import { board, Concern, data } from './Concern.ts'

/** The part-time job, alone or with a friend. */
export class Job extends Concern {
  override InitMainUIListrner(): void {
    this.attend('job', {
      [EEvent.SEARCH_CLICK]: this.onSearchClick,
      [EEvent.NEED_SLEEP_ASK_TEAM]: this.onTeamNeedSleepAsk,
    })
  }

  onSearchClick(): void {
    data().RemoveMenuEventDot(Constant.SEARCH)
    board().CloseIslandBox()
    this.attend('team', {
      [EEvent.TEAM_BOX_GO_CLICK]: this.onTeamGoClick,
      [EEvent.TEAM_BOX_INVITE_CLICK]: this.onInviteClick,
      [EEvent.TEAM_BOX_QM_CLICK]: () => board().InitAndShowTeamQm(),
      [EEvent.TEAM_BOX_CLOSE_CLICK]: this.onTeamPanelClose,
    })
    board().InitAndShowTeamPanel()
  }

  onTeamPanelClose(): void {
    this.free('team')
    board().HideTeamPanel()
  }

  onTeamGoClick(): void {
    this.onTeamPanelClose()
    if (this.logic.petEvents.IsException()) {
      data().StopSearch()
    } else {
      this.logic.town.closeMenu()
      this.logic.petEvents.showEvent(PEvent.OnSearch)
    }
  }

  /** The room is there; now a friend is told of it. Nothing depends on the answer. */
  onInviteClick(): void {
    ShareManager.getInstance().Invite()
  }

  /** The panel asks for a pet that is too tired. */
  onTeamNeedSleepAsk(): void {
    whenAwake(this, AdNGoldSelectBoxType.TeamBtn, '工作睡眠补充', () => fire(EEvent.TEAM_SLEEP_FINISH))
  }
}
