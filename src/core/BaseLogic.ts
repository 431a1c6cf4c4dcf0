import { designWidth, type Method, Script } from '../engine/index.ts'
import { host } from '../hosts/index.ts'
import { DispatchManager } from './DispatchManager.ts'
import { IListernManager } from './IListernManager.ts'

type Registration = [eventS: string, caller: object, listener: Method]

/** Base of the two scenes' scripts: what they register on the bus ends with them. */
export abstract class BaseLogic extends Script {
  private readonly listeners = new IListernManager()
  readonly registerListenerArray = this.listeners.registerListenerArray

  registerListener(...registration: Registration): void {
    this.listeners.registerListener(...registration)
  }

  registerListenerOnce(...registration: Registration): void {
    this.listeners.registerListenerOnce(...registration)
  }

  removeListner(...registration: Registration): void {
    this.listeners.removeListner(...registration)
  }

  removeAllListner(): void {
    this.listeners.removeAllListner()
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
