// Moved to `src/sim/requests.ts`; this is for code that is still on its way.
export * from '../sim/requests.ts'
