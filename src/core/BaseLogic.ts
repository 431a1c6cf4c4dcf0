import { designWidth, type Method, Script } from '../engine/index.ts'
import { host } from '../hosts/index.ts'
import { DispatchManager } from './DispatchManager.ts'
import { ListernInfo } from './ListernInfo.ts'

/** Base of the two scenes' scripts: remembers its registrations on the bus, so that it can drop them all at once. */
export abstract class BaseLogic extends Script {
  readonly registerListenerArray: ListernInfo[] = []

  registerListener(eventS: string, caller: object, listener: Method): void {
    this.registerListenerArray.push(new ListernInfo(eventS, caller, listener))
    DispatchManager.getInstance().On(eventS, caller, listener)
  }

  registerListenerOnce(eventS: string, caller: object, listener: Method): void {
    this.registerListenerArray.push(new ListernInfo(eventS, caller, listener))
    DispatchManager.getInstance().Once(eventS, caller, listener)
  }

  /** Leaves alone what was not registered through this script. */
  removeListner(eventS: string, caller: object, listener: Method): void {
    const at = this.registerListenerArray.findIndex(
      (each) => each.eventS === eventS && each.caller === caller && each.listener === listener,
    )
    if (at < 0) return
    this.registerListenerArray.splice(at, 1)
    DispatchManager.getInstance().Off(eventS, caller, listener)
  }

  removeAllListner(): void {
    const bus = DispatchManager.getInstance()
    for (const { eventS, caller, listener } of this.registerListenerArray.reverse()) bus.Off(eventS, caller, listener)
    this.registerListenerArray.length = 0
  }

  /** Gives the scene the design width and the screen's proportions. */
  Resize(): void {
    const { width, height } = host().screen
    this.owner.width = designWidth
    this.owner.height = designWidth / (width / height)
  }

  override release(): void {
    super.release()
    this.removeAllListner()
    DispatchManager.getInstance().OffAll(this)
  }
}
