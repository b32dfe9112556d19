import {mkdirSync, writeFileSync} from 'node:fs'
import {dirname, join} from 'node:path'
import type {LaunchOptions} from '@playwright/test'

/** A fake camera that shows a still image. The browser must be launched with the options of `launchWith`. */
export const createCamera = (name: string) => {
  const film = join(__dirname, '..', 'test-results', 'camera', `${name}-${process.pid}.mjpeg`)
  return {
    show: (jpeg: Buffer) => {
      mkdirSync(dirname(film), {recursive: true})
      writeFileSync(film, Buffer.concat(Array(5).fill(jpeg)))
    },
    launchWith: <Options extends LaunchOptions>(options: Options) => ({
      ...options,
      args: [
        ...(options.args ?? []),
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        `--use-file-for-fake-video-capture=${film}`,
      ],
    }),
  }
}
