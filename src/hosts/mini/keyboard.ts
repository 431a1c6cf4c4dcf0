import type { TextEntry, TextInput } from '../../engine/nodes/TextInput.ts'
import type { MiniApi } from './api.ts'

/** Where the game sets no limit. */
const longestText = 100

/** Lets the player type with the host's keyboard. It brings a field of its own, so the input goes on showing its text. */
export function miniKeyboard(api: MiniApi): TextEntry {
  let typing: TextInput | null = null
  api.onKeyboardInput?.(({ value }) => typing?.type(value))
  api.onKeyboardConfirm?.(({ value }) => {
    typing?.type(value)
    typing?.enter()
  })
  api.onKeyboardComplete?.(() => typing?.blur())
  return {
    open(input) {
      typing = input
      api.showKeyboard?.({
        defaultValue: input.text,
        maxLength: input.maxLength || longestText,
        ...{ multiple: false, confirmHold: false, confirmType: 'done' },
      })
      return {
        isElsewhere: true,
        close() {
          if (typing !== input) return
          typing = null
          api.hideKeyboard?.({})
        },
      }
    },
  }
}
