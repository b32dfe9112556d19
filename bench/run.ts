import {join} from 'node:path'
import {measure} from './measure'

const root = join(__dirname, '..')

const rows = await measure(
  [
    {name: 'app', webRoot: join(root, 'dist'), firstScreen: '[data-testid^="OnBoarding"]'},
    {name: 'empty page', webRoot: join(root, 'dist-empty'), firstScreen: '[data-testid="FirstScreen"]'},
  ],
  process.env.CHROMIUM_PATH,
)
console.table(rows)
