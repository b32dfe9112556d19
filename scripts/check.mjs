import {run} from './run.mjs'

/** Checks format, lint, types, import direction, cycles, dead code, and that the React Compiler compiles everything. */
export const check = () =>
  Promise.all([
    run('format and lint', ['biome', 'check', '--error-on-warnings', '.']),
    run('types', ['tsc', '--noEmit']),
    run('React Compiler', ['tsx', 'scripts/compiler.mjs']),
    run('dead code', ['knip', '--no-progress']),
    run('imports', [
      'depcruise',
      '--config',
      '.dependency-cruiser.cjs',
      '--output-type',
      'err',
      'src',
      'sandbox',
      'index.ts',
    ]),
  ])

if (process.argv[1] === import.meta.filename) {
  const results = await check()
  process.exitCode = results.every(Boolean) ? 0 : 1
}
