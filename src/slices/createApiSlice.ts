import {
  type ActionCreatorWithOptionalPayload,
  type ActionCreatorWithoutPayload,
  type ActionCreatorWithPayload,
  createSlice,
  type PayloadAction,
  type Reducer,
} from '@reduxjs/toolkit'
import type {ListResult, NormalizedResult} from '@/normalize/result'

type Result<Data> = NormalizedResult<Data> | ListResult<Data>
type Failure = {errorMessage?: string}

/** Every slice has all four fields, even if some are never read. */
type ApiState<
  Loading extends string,
  Success extends string,
  Error extends string,
  Field extends string,
  Data,
> = {
  [Name in Loading | Success]: boolean
} & {[Name in Error]?: string} & {[Name in Field]: Data}

type ApiActions<
  Call extends string,
  Success extends string,
  Failed extends string,
  Reset extends string,
  Data,
> = {
  [Name in Call | Reset]: ActionCreatorWithoutPayload
} & {[Name in Success]: ActionCreatorWithPayload<Result<Data> | Result<NonNullable<Data>>>} & {
  [Name in Failed]: ActionCreatorWithOptionalPayload<Failure | undefined>
}

/** Creates a slice for the result of the last request of one type. Only the names and the empty data differ. */
export const createApiSlice = <
  Data,
  Loading extends string,
  SuccessFlag extends string,
  ErrorText extends string,
  DataField extends string,
  Call extends string,
  Success extends string,
  Failed extends string,
  Reset extends string,
>({
  name,
  fields: [loading, success, error, data],
  actions: [call, succeeded, failed, reset],
  emptyData,
}: {
  name: string
  /** Names of the loading flag, the success flag, the error text and the data. */
  fields: [Loading, SuccessFlag, ErrorText, DataField]
  /** Names of the request's start, success and failure, and of the slice's own reset. */
  actions: [Call, Success, Failed, Reset]
  emptyData: Data
}) => {
  const initialState: Record<string, unknown> = {
    [loading]: false,
    [success]: false,
    [error]: undefined,
    [data]: emptyData,
  }
  const slice = createSlice({
    name,
    initialState,
    reducers: {
      [call]: () => ({...initialState, [loading]: true}),
      [succeeded]: (_, {payload}: PayloadAction<Result<Data>>) => ({
        ...initialState,
        [success]: 'isSuccess' in payload ? payload.isSuccess : true,
        [data]: 'apiResponse' in payload ? payload.apiResponse : payload.responseData,
      }),
      [failed]: (_, {payload}: PayloadAction<Failure | undefined>) => ({
        ...initialState,
        [error]: payload?.errorMessage,
      }),
      [reset]: () => initialState,
    },
  })
  return {
    reducer: slice.reducer as unknown as Reducer<ApiState<Loading, SuccessFlag, ErrorText, DataField, Data>>,
    actions: slice.actions as unknown as ApiActions<Call, Success, Failed, Reset, Data>,
  }
}
