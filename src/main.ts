// The first line of the page.
import './engine/globals.ts'
import { BrowserHost } from './hosts/BrowserHost.ts'
import { openPageGame } from './openPageGame.ts'

await openPageGame(BrowserHost)
