/** What the server said about a record, with the number of the request (see `nextNumber`). */
type Answer<Value> = {value: Value; number: number}

/** By the record's id. */
export type Answers<Value> = Record<string, Answer<Value> | undefined>

/** The rule for clip states and hearts: the answer that was requested last counts, whichever arrives last. */
export const keepLatest = <Value>(known: Answers<Value>, id: string, {value, number}: Answer<Value>) => {
  if (number >= (known[id]?.number ?? 0)) known[id] = {value, number}
}
