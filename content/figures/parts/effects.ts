// What a mood shows beside the face. None of it has a right and a wrong side, since figures are mirrored.
import type { Pen } from './pen.ts'

const WATER = '#8fd3ff'
const EDGE = '#4f9fd6'

export const effect = (p: Pen, name: string): string => {
  switch (name) {
    case 'tears': {
      const stream = (x: number, out: number): string => {
        const path = `M${x - 7} 8 C${x - 8} 18 ${x + out * 4 - 9} 28 ${x + out * 6 - 9} 38 C${x + out * 6 - 9} 50 ${x + out * 6 + 9} 50 ${x + out * 6 + 9} 38 C${x + out * 4 + 8} 26 ${x + 7} 18 ${x + 7} 8 Z`
        return (
          p.fill(path, WATER) +
          p.line(path, 3.5, EDGE) +
          p.line(`M${x - 1} 14 C${x - 1} 22 ${x + out * 4 - 2} 28 ${x + out * 5 - 2} 34`, 3.5, '#ffffff')
        )
      }
      return stream(-41, -1) + stream(42, 1)
    }
    case 'flush':
      return (
        `<g opacity=".6">${p.oval(-48, 20, 12, 8.5, '#ff7d72')}${p.oval(61, 20, 16, 9.5, '#ff7d72')}</g>` +
        p.line(
          'M-53 16 L-57 24 M-46 16 L-50 24 M-39 16 L-43 24 M56 16 L52 24 M65 16 L61 24 M74 16 L70 24',
          3,
          '#d9544f',
        )
      )
    case 'drool': {
      const drop = 'M13 22 C10 30 8 34 8 39 C8 48 22 48 22 39 C22 33 18 28 17 22 Z'
      return p.fill(drop, WATER) + p.line(drop, 3, EDGE)
    }
    case 'sweat': {
      const drop = 'M68 -46 C60 -32 57 -27 57 -22 C57 -10 79 -10 79 -22 C79 -27 76 -32 68 -46 Z'
      return p.fill(drop, WATER) + p.line(drop, 3.5, EDGE) + p.line('M63 -22 C63 -18 65 -16 67 -16', 3, '#ffffff')
    }
    case 'bubble':
      return (
        `<g opacity=".85">${p.oval(-21, 26, 18, 18, '#d6f0ff')}</g>` +
        p.line('M-2 14 C-6 10 -14 8 -21 8 C-45 8 -45 44 -21 44 C-2 44 0 26 -2 14 Z', 3.5, EDGE) +
        p.line('M-32 24 C-31 19 -28 16 -24 15', 4, '#ffffff')
      )
    case 'heart': {
      const shape =
        'M-104 -62 C-130 -78 -128 -102 -113 -102 C-107 -102 -104 -97 -104 -94 C-104 -97 -100 -102 -94 -102 C-80 -102 -79 -78 -104 -62 Z'
      return p.fill(shape, '#ff7d8f') + p.line(shape, 5) + p.line('M-117 -88 C-117 -92 -115 -95 -112 -95', 4, '#ffd6dc')
    }
    case 'puff': {
      const shape =
        'M64 -104 C58 -114 66 -124 76 -120 C78 -134 96 -136 100 -126 C112 -126 114 -110 104 -107 C100 -98 88 -98 84 -104 C78 -98 68 -98 64 -104 Z'
      return p.fill(shape, '#ffffff') + p.line(shape, 5)
    }
    default:
      return ''
  }
}
