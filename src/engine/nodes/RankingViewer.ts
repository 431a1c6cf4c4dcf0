import { Box } from './Box.ts'

/** How messages reach the host's ranking canvas, on hosts that have one. */
export type RankingChannel = (message: Record<string, unknown>) => void

let channel: RankingChannel | null = null

export function setRankingChannel(next: RankingChannel | null): void {
  channel = next
}

/** The place on the stage where the host shows its ranking canvas. Without such a host it stays empty. */
export class RankingViewer extends Box {
  post(message: Record<string, unknown>): void {
    channel?.(message)
  }
}
