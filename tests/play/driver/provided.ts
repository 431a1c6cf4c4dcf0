import foods from '../../../content/tables/food.ts'
import { saves } from '../saves.ts'

/** The pet's home with a fridge that lasts for months. */
export function provided(now = new Date(2026, 4, 1, 8)): object {
  const stock = foods.slice(0, 8).map((data) => [data.id, { count: 5000, data }])
  return { ...saves.home?.(now), bag: { foods: JSON.stringify(Object.fromEntries(stock)) } }
}
