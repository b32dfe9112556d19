/** The id in a link's last segment, without the query that may hang on it. */
export const idFromLink = (dataID?: string) => dataID?.split(/[?&#]/)[0] || undefined
