// What each place has besides its picture, behind the actors and before them.

import { Place } from '../../core/Place.ts'

export type BackPiece =
  | ('wallpaper' | 'dirt' | 'gift' | 'house' | 'doors' | 'kitchen' | 'restaurant' | 'bed' | 'blackboard' | 'toilet')
  | ('garden' | 'gardenPlacing' | 'petHouse' | 'plant' | 'weather' | 'night' | 'dark')
  | ('road' | 'steps' | 'scroll' | 'parade')

export const backPieces: Readonly<Partial<Record<Place, readonly BackPiece[]>>> = {
  [Place.HomeClean]: ['wallpaper'],
  [Place.HomeCleanning]: ['wallpaper', 'dirt'],
  [Place.Home]: ['wallpaper', 'dirt', 'gift'],
  [Place.Outside]: ['weather', 'house'],
  [Place.Toilet]: ['doors'],
  [Place.Cesuo]: ['toilet'],
  [Place.Kitchen]: ['kitchen'],
  [Place.Sleep]: ['bed', 'weather'],
  [Place.SleepDark]: ['bed', 'weather', 'dark'],
  [Place.Sleeping2]: ['weather', 'dark'],
  [Place.Sleeping2Dark]: ['night'],
  [Place.BackGarden]: ['weather', 'garden', 'petHouse'],
  [Place.BackGardenPlace]: ['weather', 'gardenPlacing', 'petHouse'],

  [Place.RestaurantInsideInside]: ['restaurant'],
  [Place.Restaurant]: ['weather'],
  [Place.Part]: ['weather'],
  [Place.PartInside]: ['weather'],
  [Place.Market]: ['weather'],
  [Place.Game]: ['weather'],
  [Place.Club]: ['weather'],
  [Place.School]: ['weather'],
  [Place.OutsidePlay]: ['weather'],
  [Place.TravelAgency]: ['weather'],
  [Place.CookingClassWithBoard]: ['blackboard'],
  [Place.ScienceClassWithBoard]: ['blackboard'],
  [Place.ArtClassWithBoard]: ['blackboard'],
  [Place.SportClassWithBoard]: ['blackboard'],
  [Place.MakeupClassWithBoard]: ['blackboard'],
  [Place.NongchangGard]: ['plant'],

  [Place.PassRoad]: ['road', 'steps', 'weather'],
  [Place.PassRoadOnly]: ['road', 'weather'],
  [Place.TravelRoad]: ['road', 'steps', 'scroll'],
  [Place.MaoxianRoad]: ['road', 'steps', 'scroll'],
  [Place.Sky]: ['road', 'steps', 'scroll'],
  [Place.MarryRoad]: ['road', 'steps', 'parade'],
}

export type FrontPiece =
  ('droppings' | 'bath' | 'toilet' | 'kitchen' | 'restaurant' | 'lightOn' | 'lightOff') | ('fence' | 'car' | 'plane')

export const frontPieces: Readonly<Partial<Record<Place, readonly FrontPiece[]>>> = {
  [Place.Home]: ['droppings'],
  [Place.Toilet]: ['droppings'],
  [Place.Bathroom]: ['bath'],
  [Place.Cesuo]: ['toilet'],
  [Place.Kitchen]: ['kitchen'],
  [Place.RestaurantInsideInside]: ['restaurant'],
  [Place.Sleep]: ['lightOn'],
  [Place.Sleeping2]: ['lightOff'],
  [Place.SleepDark]: ['lightOff'],
  [Place.NongchangGard]: ['fence'],
  [Place.TravelRoad]: ['car'],
  [Place.MaoxianRoad]: ['plane'],
}
