// Expo's web export puts all code that lazily loaded parts share into one file, so the first part has to wait for the
// shared code of all parts. This distributes the modules over smaller files. Remove when Expo splits the shared file.
import {createHash} from 'node:crypto'
import {readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs'
import {join} from 'node:path'

const scripts = '/_expo/static/js/web'

/** The parts that the app loads at start. They get no modules that they don't need. */
const firstParts = ['HomeScreen', 'LoginScreen']

/** Shared code of at least this many characters gets its own file, a "library", if the same parts need all of it. */
const heavy = 50_000

/**
 * With this line Chromium compiles a whole file on a background thread while it loads, instead of each function on the
 * main thread at its first call. The entry is split into several files, which are compiled in parallel.
 */
const compileAtOnce = '//# allFunctionsCalledOnLoad\n'
const entryFiles = 4

const failOnNewForm = detail => {
  throw new Error(`The web export has a new form: ${detail}`)
}

/** Parses `__d(function(…){…},id,dependencies);`. In its code, `import()` has become `(d[2],d.paths`. */
const readModule = (text, file) => {
  const [, code, id, list] = text.match(/^(__d\(.*\}),(\d+),(\[[\d,nul]*\]|\{"0":.*\})\);\s*$/s) ?? []
  if (!code) failOnNewForm(`${file} ends a module with ${text.slice(-80)}`)
  const {paths = {}, ...byPlace} = JSON.parse(list)
  const ids = Object.values(byPlace)
  const lazyPlaces = [...code.matchAll(/\(([\w$]+)\[(\d+)\],\1\.paths/g)].map(match => Number(match[2]))
  const lazyImports = lazyPlaces.map(place => ids[place])
  const unseen = Object.keys(paths).find(part => !lazyImports.includes(Number(part)))
  if (unseen) failOnNewForm(`${file} has an unknown import() of ${paths[unseen]}`)
  return {
    id: Number(id),
    code,
    ids,
    paths,
    imports: ids.filter((other, place) => other !== null && !lazyPlaces.includes(place)),
    lazyImports,
  }
}

/** The app's loader identifies a part by the id of its module. */
const writeModule = ({id, code, ids, lazyImports}) => {
  const paths = Object.fromEntries(lazyImports.map(part => [part, part]))
  return `${code},${id},${JSON.stringify(lazyImports.length ? {...ids, paths} : ids)});\n`
}

/** Everything reachable from `start`, in depth-first order: each item comes after its own dependencies. */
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

/** Joins the texts, in order, into `count` texts of about the same length. */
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
 * Assigns each late module to a file. Modules that only one part needs go into that part's file. The others are grouped
 * by which of `firstParts` need them and by the libraries that they import, which rules out cycles between files.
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
 * Rewrites the scripts of a web export. Returns the URLs of the entry files, the code that starts the app and, for the
 * app's loader, the files of each part in the order in which they must run.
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
    // Only a small share of a library's code ever runs, so it is compiled on demand.
    const text = name === 'library' ? modules : compileAtOnce + modules
    const file = `${name}-${createHash('sha256').update(text).digest('hex').slice(0, 16)}.js`
    writeFileSync(join(folder, scripts, file), text)
    return file
  }

  const exported = readdirSync(join(folder, scripts)).filter(file =>
    /^(?!__expo-metro-runtime).*\.js$/.test(file),
  )
  const entryFile = exported.find(file => file.startsWith('index-')) ?? failOnNewForm('no entry file')
  const [, entryText, start] =
    take(entryFile).match(/^(.*?\n)((?:__r\(\d+\);\s*)+)$/s) ?? failOnNewForm(`no start in ${entryFile}`)
  const entry = readModules(entryText, entryFile)
  const rest = exported.filter(file => file !== entryFile).flatMap(file => readModules(take(file), file))
  const late = new Map(rest.map(module => [module.id, module]))

  const modules = [...entry, ...rest]
  const parts = [...new Set(modules.flatMap(module => module.lazyImports))].filter(id => late.has(id))
  const paths = Object.assign({}, ...modules.map(module => module.paths))
  const nameOf = part => paths[part]?.match(/([^/]+)-\w+\.js$/)[1]
  const missing = firstParts.find(name => !parts.some(part => nameOf(part) === name))
  if (missing) throw new Error(`The web export has no part ${missing}, which firstParts names`)
  const fileOf = assignFiles(late, parts, nameOf)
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
