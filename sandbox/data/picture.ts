/** The placeholder for the server's origin, which is replaced in every response. */
export const SERVER = '{server}'

/** The URL of a drawing, such as "products/KX10001.svg"; see sandbox/pictures/drawPicture.ts. */
export const picture = (file: string) => `${SERVER}/pictures/${file}`
