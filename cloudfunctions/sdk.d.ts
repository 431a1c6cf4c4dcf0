/** The little that the functions use of what the host's cloud gives them. */
declare module 'wx-server-sdk' {
  interface Documents {
    where(match: object): Documents
    limit(most: number): Documents
    get(): Promise<{ data: Record<string, unknown>[] }>
    doc(id: string): {
      set(document: { data: object }): Promise<unknown>
      remove(): Promise<{ stats: { removed: number } }>
    }
  }
  const cloud: {
    readonly DYNAMIC_CURRENT_ENV: symbol
    init(options: { env: symbol }): void
    /** Who has called. */
    getWXContext(): { OPENID: string }
    /** What references of the caller's stand for. */
    getOpenData(request: { list: string[] }): Promise<{ list: { data?: unknown; errCode?: number }[] }>
    database(): { command: { lte(value: number): unknown }; collection(name: string): Documents }
    openapi: {
      storage: {
        setUserInteractiveData(request: { openid: string; kvList: { key: string; value: number }[] }): Promise<unknown>
      }
      subscribeMessage: {
        send(request: { touser: string; templateId: string; data: Record<string, { value: string }> }): Promise<unknown>
      }
    }
  }
  export default cloud
}
