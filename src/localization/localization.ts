import {isAppZV} from '@/config/brand'
import {brandTexts} from './brandTexts'
import {texts} from './texts'
import {additional} from './texts/additional'

type Table = typeof texts
type Additional = typeof additional
type Section = {[name: string]: string | string[] | Section}

type Group<Inner> = {[name: string]: string | string[] | Inner}
/** A key has at most three names, because `find` reads no further. */
type Groups = Group<Group<Group<never>>>

type NamesOf<Source, Kind> = {
  [Name in keyof Source & string]: Source[Name] extends Kind ? Name : never
}[keyof Source & string]

type KeysOf<Source, Kind> =
  | NamesOf<Source, Kind>
  | {[Name in NamesOf<Source, Section>]: `${Name}.${KeysOf<Source[Name], Kind>}`}[NamesOf<Source, Section>]

type Entry<Source, Key> = Key extends keyof Source
  ? Source[Key]
  : Key extends `${infer Name}.${infer Rest}`
    ? Name extends keyof Source
      ? Entry<Source[Name], Rest>
      : never
    : never

type TableSectionKey = KeysOf<Table, Section>
type AdditionalSectionKey = Exclude<KeysOf<Additional, Section>, TableSectionKey>

/** Names one text, such as `heading`, `error.title` or `signUP.accessibilityLabel.firstName`. */
export type LocalizationKey = KeysOf<Table, string> | KeysOf<Additional, string>
export type LocalizationListKey = KeysOf<Table, string[]> | KeysOf<Additional, string[]>

export const Languages = {en: texts}

type Language = keyof typeof Languages

let language: Language
let table: Table

export const setLanguage = (code: Language) => {
  language = code
  table = Languages[language]
}

setLanguage('en')

const find = (source: Groups, key: string) => {
  const names = key.split('.')
  // Only keys with exactly three names can address a subsection. Of longer keys, only the first two names are used.
  const path = names.length === 3 ? names : names.slice(0, 2)
  return path.reduce<string | string[] | Section | undefined>(
    (entry, name) =>
      typeof entry === 'object' && !Array.isArray(entry) && Object.hasOwn(entry, name)
        ? entry[name]
        : undefined,
    source,
  )
}

const asZolvane = (key: string, entry: Section[string]): Section[string] => {
  if (typeof entry === 'string')
    return brandTexts.includes(key) ? entry.replaceAll('Kovex', 'Zolvane') : entry
  if (!brandTexts.some(text => text.startsWith(`${key}.`))) return entry
  return Object.fromEntries(
    Object.entries(entry).map(([name, part]) => [name, asZolvane(`${key}.${name}`, part)]),
  )
}

/** The text, list or section as it is in the table, but with the brand's own name. "" if the key doesn't exist. */
export function getLocalizedString(key: LocalizationKey | undefined): string
export function getLocalizedString(key: LocalizationListKey): string[]
export function getLocalizedString<Key extends TableSectionKey>(key: Key): Entry<Table, Key>
export function getLocalizedString<Key extends AdditionalSectionKey>(key: Key): Entry<Additional, Key>
export function getLocalizedString(key = '') {
  const entry = find(table, key) || find(additional, key) || ''
  return isAppZV() ? asZolvane(key, entry) : entry
}
