/** Stands for the server's own address, scheme included, in every text that it sends. */
export const SERVER = '{server}'

/** The address of a drawing, such as "products/KX10001.svg"; see sandbox/pictures/drawPicture.ts. */
export const picture = (file: string) => `${SERVER}/pictures/${file}`
