// Expo's web export puts all that two lazily loaded parts share into one file, so the first of them waits for the code
// of all. This deals the exported modules out anew. Remove when the export splits its shared file by itself.
import {createHash} from 'node:crypto'
import {readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs'
import {join} from 'node:path'

const scripts = '/_expo/static/js/web'

/** The parts that a start waits for. They get no module that they don't need. */
const firstParts = ['HomeScreen', 'LoginScreen']

/** So many characters of code that the very same parts need are a library, which goes to those parts only. */
const heavy = 50_000

/**
 * With this line Chromium compiles a whole file while it loads, on a thread of its own, and not each function on the
 * page's thread at its first call. The entry comes in several files so that they are compiled side by side.
 */
const compileAtOnce = '//# allFunctionsCalledOnLoad\n'
const entryFiles = 4

/** `__d(function(…){…},id,dependencies);`, where `import()` reads as `(d[2],d.paths`. */
const readModule = (text, file) => {
  const [, code, id, list] = text.match(/^(__d\(.*\}),(\d+),(\[[\d,nul]*\]|\{"0":.*\})\);\s*$/s) ?? []
  if (!code) throw new Error(`The export has a new form: ${file} ends a module with ${text.slice(-80)}`)
  const {paths = {}, ...byPlace} = JSON.parse(list)
  const ids = Object.values(byPlace)
  const lazyPlaces = [...code.matchAll(/\(([\w$]+)\[(\d+)\],\1\.paths/g)].map(match => Number(match[2]))
  return {
    id: Number(id),
    code,
    ids,
    paths,
    imports: ids.filter((other, place) => other !== null && !lazyPlaces.includes(place)),
    lazyImports: lazyPlaces.map(place => ids[place]),
  }
}

/** The loader is asked for a part by the id of its module. */
const writeModule = ({id, code, ids, lazyImports}) => {
  const paths = Object.fromEntries(lazyImports.map(part => [part, part]))
  return `${code},${id},${JSON.stringify(lazyImports.length ? {...ids, paths} : ids)});\n`
}

/** All that can be reached from `start`, each after what it leads to. */
const reach = (start, next, seen = new Set()) => {
  if (seen.has(start)) return []
  seen.add(start)
  return [...next(start).flatMap(other => reach(other, next, seen)), start]
}

const groupBy = (items, keyOf) => {
  const groups = new Map()
  for (const item of items) {
    const key = keyOf(item)
    if (!groups.has(key)) groups.set(key, [])
    groups.get(key).push(item)
  }
  return groups
}

/** Joins the texts, in their order, into `count` texts of about the same length. */
const cutEvenly = (texts, count) => {
  const share = texts.join('').length / count
  const joined = Array(count).fill('')
  let length = 0
  for (const text of texts) {
    joined[Math.floor(length / share)] += text
    length += text.length
  }
  return joined
}

/**
 * Names the file of each late module. What one part needs alone is that part's file. The others are grouped by the first
 * parts that need them and by the libraries that they lead to. So files never import each other in a circle.
 */
const assignFiles = (late, parts, nameOf) => {
  const importsOf = id => late.get(id).imports.filter(other => late.has(other))
  const needs = parts.flatMap(part => reach(part, importsOf).map(id => ({part, id})))
  const needers = new Map(
    [...groupBy(needs, ({id}) => id)].map(([id, all]) => [id, all.map(({part}) => part)]),
  )
  const shared = [...needers.keys()].filter(id => needers.get(id).length > 1)

  const libraryOf = new Map()
  for (const ids of groupBy(shared, id => needers.get(id).join()).values()) {
    const size = ids.reduce((sum, id) => sum + late.get(id).code.length, 0)
    if (size >= heavy) for (const id of ids) libraryOf.set(id, ids[0])
  }

  const fileOf = id => {
    const [part, ...others] = needers.get(id)
    if (others.length === 0) return `${nameOf(part)} ${part}`
    if (libraryOf.has(id)) return `library ${libraryOf.get(id)}`
    const first = [part, ...others].map(nameOf).filter(name => firstParts.includes(name))
    const libraries = new Set(reach(id, importsOf).flatMap(other => libraryOf.get(other) ?? []))
    return `shared ${first} ${[...libraries].sort()}`
  }
  return new Map([...needers.keys()].map(id => [id, fileOf(id)]))
}

/**
 * Rewrites the scripts of a web export. Returns the addresses of the entry's files, the calls that start the app and,
 * for the loader, the files of each part in the order in which they must run.
 */
export const splitCode = folder => {
  const take = file => {
    const path = join(folder, scripts, file)
    const text = readFileSync(path, 'utf8')
    rmSync(path)
    return text
  }
  const readModules = (text, file) => text.split(/^(?=__d\(function)/m).map(one => readModule(one, file))
  const write = (name, modules) => {
    // Of a library only a small share ever runs.
    const text = name === 'library' ? modules : compileAtOnce + modules
    const file = `${name}-${createHash('sha256').update(text).digest('hex').slice(0, 16)}.js`
    writeFileSync(join(folder, scripts, file), text)
    return file
  }

  const exported = readdirSync(join(folder, scripts)).filter(file =>
    /^(?!__expo-metro-runtime).*\.js$/.test(file),
  )
  const entryFile = exported.find(file => file.startsWith('index-'))
  const [, entryText, start] = take(entryFile).match(/^(.*?\n)((?:__r\(\d+\);\s*)+)$/s)
  const entry = readModules(entryText, entryFile)
  const rest = exported.filter(file => file !== entryFile).flatMap(file => readModules(take(file), file))
  const late = new Map(rest.map(module => [module.id, module]))

  const modules = [...entry, ...rest]
  const parts = [...new Set(modules.flatMap(module => module.lazyImports))].filter(id => late.has(id))
  const paths = Object.assign({}, ...modules.map(module => module.paths))
  const fileOf = assignFiles(late, parts, part => paths[part]?.match(/([^/]+)-\w+\.js$/)[1])
  const contents = groupBy([...fileOf.keys()], id => fileOf.get(id))

  const keys = [...contents.keys()]
  const importsOf = key => [
    ...new Set(
      contents.get(key).flatMap(id => late.get(id).imports.flatMap(other => fileOf.get(other) ?? [])),
    ),
  ]
  const textOf = key =>
    contents
      .get(key)
      .map(id => writeModule(late.get(id)))
      .join('')
  return {
    entries: cutEvenly(entry.map(writeModule), entryFiles).map(text => `${scripts}/${write('index', text)}`),
    start,
    lateCode: {
      folder: scripts,
      files: keys.map(key => write(key.split(' ')[0], textOf(key))),
      parts: Object.fromEntries(
        parts.map(part => [part, reach(fileOf.get(part), importsOf).map(key => keys.indexOf(key))]),
      ),
    },
  }
}
