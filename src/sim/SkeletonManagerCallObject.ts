import type { Method, SkeletonTemplate } from '../engine/index.ts'

/** One request that waits for a skeleton file. */
export class SkeletonManagerCallObject {
  /** Set on the request that loads the file, when it is in. */
  templet: SkeletonTemplate | null = null

  constructor(
    readonly spinePa: string,
    readonly getSkeletonCaller?: object,
    /** Absent when the file is only loaded ahead. */
    readonly getSkeletonMethod?: Method,
  ) {}
}
