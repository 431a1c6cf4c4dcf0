import { DispatchManager } from '../../core/DispatchManager.ts'
import { fire } from '../../core/fire.ts'
import { DataManager } from '../../data/DataManager.ts'
import { type Box, type Method, type Point, reportError, type Script, timers, tweens } from '../../engine/index.ts'
import type { BoardSceneUI } from '../BoardSceneUI.ts'
import { dims, type Layer, type PanelName, type PanelPlan, panels } from './panels.ts'
import { clearUI, loadAtlas, loadUI, sorry } from './resources.ts'

/** Operations of a panel's script go by name; these every panel has. */
interface PanelScript extends Script {
  Init(): void
  Hide(): void
}

interface Call {
  method: string
  values: unknown[]
  /** It shows the panel. */
  shows: boolean
}

/** Where a panel stands: loaded, on its way, or both while a newer one comes to take the older one's place. */
class Place {
  /** What was asked for last. */
  plan: PanelPlan | null = null
  view: Box | null = null
  script: PanelScript | null = null
  /** Marks the load that counts. An overtaken or closed one brings nothing any more. */
  load: object | null = null
  /** What it was asked for before it came, in order. */
  waiting: Call[] = []

  get isOpen(): boolean {
    return this.view !== null && !this.view.destroyed
  }

  /** Of several wishes to show it only the newest counts. */
  wait(call: Call): void {
    if (call.shows) this.forgetWish()
    this.waiting.push(call)
  }

  forgetWish(): void {
    this.waiting = this.waiting.filter(({ shows }) => !shows)
  }
}

/**
 * The one way in which panels come and go: loaded into a box of the board, shown, hidden, shown again, and destroyed.
 *
 * Loads take their time. What is asked of a panel until then waits for it, and closing it forgets all that. When a panel
 * cannot be had, the player is told, and whoever waits for it hears what its close button would have announced.
 */
export class PanelCycle {
  private readonly places = new Map<string, Place>()
  private readonly bus = DispatchManager.getInstance()

  constructor(private readonly board: BoardSceneUI) {
    for (const [name, { until }] of Object.entries(panels as Record<PanelName, PanelPlan>)) {
      if (until) this.bus.On(until, this, this.onEnd, [name])
    }
  }

  /** The board is gone: nothing arrives any more. */
  end(): void {
    this.bus.OffAll(this)
    timers.clearAll(this)
  }

  isOpen(name: PanelName): boolean {
    return this.placeOf(name).isOpen
  }

  /** Open or on its way. */
  has(name: PanelName): boolean {
    return this.isOpen(name) || this.placeOf(name).load !== null
  }

  /** Loads a panel without showing it. */
  load(name: PanelName): void {
    if (!this.has(name)) this.fetch(this.placeOf(name), panels[name])
  }

  /** Loads a panel anew and shows it. */
  open(name: PanelName, method = 'Show', ...values: unknown[]): void {
    const plan: PanelPlan = panels[name]
    if (plan.many) this.places.delete(plan.script)
    const place = this.placeOf(name)
    const call = { method, values, shows: true }
    if (plan.reused && place.isOpen) {
      this.reveal(place, plan, call)
      return
    }
    if (!place.load || place.plan !== plan) this.fetch(place, plan)
    place.wait(call)
  }

  /** Shows a panel that was loaded before; one that is not there yet is shown when it comes. */
  show(name: PanelName, method = 'Show', ...values: unknown[]): void {
    const place = this.placeOf(name)
    const call = { method, values, shows: true }
    if (place.isOpen) {
      this.reveal(place, panels[name], call)
      return
    }
    this.load(name)
    place.wait(call)
  }

  /** Calls an operation of a panel that is open or on its way. */
  tell(name: PanelName, method: string, ...values: unknown[]): unknown {
    const place = this.placeOf(name)
    const call = { method, values, shows: false }
    if (place.isOpen) return run(place, call)
    if (place.load) place.wait(call)
    return undefined
  }

  /** Where a control of an open panel is on the stage, for the fingers of the tutorial. */
  point(name: PanelName, getter: string): Point {
    return this.isOpen(name) ? tweens.ahead(() => this.tell(name, getter) as Point) : { x: 0, y: 0 }
  }

  /** Hides a panel. Only some are kept for the next time. */
  hide(name: PanelName): void {
    const plan: PanelPlan = panels[name]
    if (!plan.kept) {
      this.close(name)
      return
    }
    const place = this.placeOf(name)
    place.forgetWish()
    this.hideLayer(plan.layer, place.view)
    if (place.isOpen) this.tell(name, 'Hide')
  }

  close(name: PanelName): void {
    const plan: PanelPlan = panels[name]
    const place = this.placeOf(name)
    const wasOpen = place.isOpen
    place.load = null
    place.waiting = []
    this.hideLayer(plan.layer, place.view)
    this.remove(place, !plan.closing)
    if (plan.atlas && wasOpen) clearUI(plan.atlas)
    if (plan.marksMenu) this.tell('menu', 'updateDotArray')
  }

  // --- coming -------------------------------------------------------------------------------------------------------

  private placeOf(name: PanelName): Place {
    const { script } = panels[name]
    const place = this.places.get(script) ?? new Place()
    this.places.set(script, place)
    return place
  }

  private fetch(place: Place, plan: PanelPlan): void {
    const load = {}
    place.load = load
    place.plan = plan
    place.waiting = []
    const fetchView = () => {
      loadUI(`mainui/prefab/${plan.view}.prefab`, this, (view: Box | null) => {
        if (place.load === load && !this.board.destroyed) this.arrive(place, plan, view)
        else view?.destroy()
      })
    }
    if (plan.atlas) loadAtlas([plan.atlas], this, fetchView)
    else fetchView()
  }

  private arrive(place: Place, plan: PanelPlan, view: Box | null): void {
    const { waiting } = place
    place.load = null
    place.waiting = []
    this.remove(place, false)
    place.view = view
    place.script = (view?.scripts[0] as PanelScript | undefined) ?? null
    const awaited = waiting.some(({ shows }) => shows)
    const ready = this.attempt(place, plan, awaited, () => {
      place.script?.Init()
      this.put(view as Box, this.board[plan.layer])
    })
    if (!ready) return
    for (const call of waiting) {
      // what comes first may have closed it
      if (!place.isOpen) return
      if (call.shows) this.reveal(place, plan, call)
      else this.attempt(place, plan, awaited, () => run(place, call))
    }
  }

  /** Panels are drawn for the same screen; their boxes may begin elsewhere. */
  private put(view: Box, layer: Box): void {
    const { x, y } = this.board.firstUIBox.toNode(layer, view.x, view.y)
    layer.addChild(view.pos(x, y))
  }

  private reveal(place: Place, plan: PanelPlan, call: Call): void {
    const shown = this.attempt(place, plan, true, () => {
      this.showLayer(plan)
      try {
        if (plan.marks) run(place, { method: plan.marks, values: [] })
        run(place, call)
      } catch (error) {
        this.hideLayer(plan.layer, place.view)
        throw error
      }
    })
    if (shown && plan.seen) DataManager.getInstance().RemoveMenuEventDot(plan.seen)
  }

  /** A panel that fails is taken away: half a panel under a dim would be the end of the game. */
  private attempt(place: Place, plan: PanelPlan, awaited: boolean, step: () => void): boolean {
    try {
      if (!place.script) throw new Error(`there is no ${place.view ? plan.script : plan.view}`)
      step()
      return true
    } catch (error) {
      reportError(error, `panel ${plan.view}`)
      this.remove(place, false)
      if (awaited) this.excuse(plan)
      return false
    }
  }

  private excuse({ script, answers, carries }: PanelPlan): void {
    // a notice that cannot be shown cannot be told of either
    if (script !== 'ToastBoxLogic') fire('SHOW_TOAST', sorry)
    for (const answer of answers) fire(answer, carries?.())
  }

  // --- going --------------------------------------------------------------------------------------------------------

  private remove(place: Place, tellIt: boolean): void {
    const { view, script } = place
    place.view = place.script = null
    if (!view || view.destroyed) return
    try {
      if (tellIt) script?.Hide()
    } finally {
      view.destroy()
    }
  }

  private onEnd(name: PanelName): void {
    if (this.isOpen(name)) this.close(name)
  }

  private showLayer({ layer, clear }: PanelPlan): void {
    if (layer === 'uiBox' || layer === 'mainBox') return
    const dim = dims[layer]
    if (dim && !clear) this.board[dim].visible = true
    this.board[layer].visible = true
  }

  /** Whoever is left there keeps it: an event can open or close its panel while the player still looks at another one. */
  private hideLayer(layer: Layer, leaving: Box | null): void {
    if (layer === 'uiBox' || layer === 'mainBox') return
    if (this.board[layer].children.some((view) => view !== leaving && view.visible)) return
    const dim = dims[layer]
    if (dim) this.board[dim].visible = false
    this.board[layer].visible = false
  }
}

function run({ script }: Place, { method, values }: Pick<Call, 'method' | 'values'>): unknown {
  return (script as unknown as Record<string, Method>)[method]?.(...values)
}
