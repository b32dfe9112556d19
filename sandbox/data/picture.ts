/** Stands for the server's own address, scheme included, in every text that it sends. */
export const SERVER = '{server}'

/** The address of a file in sandbox/pictures. */
export const picture = (file: string) => `${SERVER}/pictures/${file}`
