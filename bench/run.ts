import {resolve} from 'node:path'
import {measure} from './measure'

// Other builds than the usual ones can be compared: their folders follow the command.
const [app = 'dist', emptyPage = 'dist-empty'] = process.argv.slice(2)
const folder = (name: string) => resolve(__dirname, '..', name)

measure(
  [
    {name: 'app', webRoot: folder(app), firstScreen: '[data-testid^="OnBoarding"]'},
    {name: 'empty page', webRoot: folder(emptyPage), firstScreen: '[data-testid="FirstScreen"]'},
  ],
  process.env.CHROMIUM_PATH,
).then(console.table)
