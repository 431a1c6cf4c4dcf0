// Looks whether whoever asked for a film has what was promised for it, the moment that it has been watched.
import { DispatchManager } from '../../../src/core/DispatchManager.ts'
import { nodeNamed } from '../../../src/engine/inspect.ts'
import type { Play } from '../Play.ts'

/** Some are promised no more than that the story goes on: a search, a game, another look. */
const stories = ['MiniGameOverBox', 'UpgradeTypeShareBox', 'AdNGoldSelectBox']

/** After every start of the game. Gives a look at the films since: null when each has paid. */
export function watchFilms(play: Play): () => string | null {
  const bus = DispatchManager.getInstance()
  const { Event: fire } = bus
  const unpaid: string[] = []
  const standing = () => {
    const { playerInfo, petInfo, bagModel } = play.records
    const open = stories.filter((name) => nodeNamed(name)?.visible && !/睡|冒险|饱食/.test(nodeNamed(name)?.text ?? ''))
    // a dish that is served beside a full fridge changes no record until it is eaten, but nobody orders another one
    const canOrder = bus.Hears('RESTURANTITEM_CLICK')
    return JSON.stringify([playerInfo.getSaveInfo(), petInfo.getSaveInfo(), bagModel.getSaveInfo(), open, canOrder])
  }
  bus.Event = (name, ...payload) => {
    const before = name === 'AD_FINISH' ? standing() : null
    Reflect.apply(fire, bus, [name, ...payload])
    if (before !== null && before === standing()) unpaid.push(play.describe())
  }
  return () => (unpaid.length > 0 ? `a film was watched for nothing\n${unpaid.shift()}` : null)
}
