/** The id in a link's last segment, without the query. */
export const idFromLink = (dataID?: string) => dataID?.split(/[?&#]/)[0] || undefined
