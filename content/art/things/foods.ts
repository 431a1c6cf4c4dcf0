// Every food: on the table in three states, and as an icon.
import type { PictureSource } from '../../kit/draw.ts'
import { dishes } from './dishes.ts'
import { fruit } from './fruit.ts'
import { type Food, iconOf, staged } from './pen.ts'
import { snacks } from './snacks.ts'

const foods = { ...dishes, ...snacks, ...fruit }

/** What guests of the restaurant order. It is on no menu. */
const ordered: Record<string, Food | undefined> = { cake: foods.creamcake, puding: foods.pudding, mixian: foods.noodle }

/** They hang on the farm's tree too, where a shadow would float in the air. */
const hanging = ['apple', 'cherry', 'lemon']

const onTable = (name: string, { whole, half, rest }: Food): PictureSource[] =>
  Object.entries({ '': whole, _h: half, _e: rest }).map(([ending, svg]) =>
    staged(`subpackage/food/${name}${ending}.png`, svg, 140, hanging.includes(name) ? 0 : 44),
  )

export const pictures: PictureSource[] = [
  ...Object.entries(foods).flatMap(([name, food]) => [
    iconOf(`subpackage/icon/${name}.png`, food.whole),
    ...onTable(name, food),
  ]),
  ...Object.entries(ordered).flatMap(([name, food]) => (food ? onTable(name, food) : [])),
]
