import {startSandbox} from './server'

const port = Number(process.env.SANDBOX_PORT || 4700)
// By default only this computer can connect, because the request log contains what people type.
const isOpen = process.argv.includes('--lan')
const chain = process.env.EXPO_PUBLIC_APP_TYPE === 'ZV' ? 'ZV' : 'KX'

startSandbox({port, isOpen, chain, bundler: process.env.SANDBOX_WEB}).then(
  sandbox => console.log(`The sandbox answers at ${sandbox.url}`),
  (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE'
    console.error(
      isTaken ? `Port ${port} is taken. End what uses it, or set SANDBOX_PORT to another one.` : error,
    )
    process.exit(1)
  },
)
