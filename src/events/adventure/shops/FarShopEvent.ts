import { OnNongchangShopEvent } from '../../town/shops/OnNongchangShopEvent.ts'

/** A shop at a place that is only reached by plane. It sells like the farm's, and makes less of it. */
export abstract class FarShopEvent extends OnNongchangShopEvent {
  /** Nobody is told of a start. */
  override startEvent(): void {
    this.enter()
  }

  /** Whatever was bought comes as a parcel. */
  override onShopCloseClick(): void {
    super.onShopCloseClick()
  }
}
