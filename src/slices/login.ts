/*
 * Keeps the sign-in state with the user's record, and beside it the content of a login banner; the
 * two requests don't touch each other's fields. A login call first wipes the previous sign-in,
 * then the success or failure action fills in the outcome. `signInTarget` outlives a failed try,
 * so the shopper can try again and still reach the intended screen.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {NormalizedResult} from '@/normalize/result'
import type {LoginResult} from '@/normalize/user'
import type {UserRecord} from '@/types/user'

/**
 * Written but never read: `loginLoading`, `bannerContentLoading`, `bannerContentError`, `bannerData`, `isLoggedOut`.
 */
type LoginState = {
  isLogin: boolean
  loginLoading: boolean
  /** Empty after a success. */
  loginError?: string
  userData: UserRecord
  bannerContentLoading: boolean
  bannerContentError?: string
  bannerData?: unknown
  isLoggedOut?: boolean
  /** Set while the shopper must sign in to go on with an order, a payment or checkout: the screen that opens then. */
  signInTarget?: 'TabCart' | 'OrderList'
}

const initialState: LoginState = {
  isLogin: false,
  loginLoading: false,
  loginError: undefined,
  userData: {},
  bannerContentLoading: false,
  bannerContentError: undefined,
  bannerData: undefined,
  isLoggedOut: undefined,
}

/**
 * Spread after `...state` so that these values win. `signInTarget`, `isLoggedOut` and the banner
 * fields aren't in it and so keep their values.
 */
const noLogin = {isLogin: false, loginLoading: false, loginError: undefined, userData: {}}

const slice = createSlice({
  name: 'login',
  initialState,
  reducers: {
    userLoginAPICall: state => ({...state, ...noLogin, loginLoading: true}),
    // Also handles a response that refuses the login: with `isLoginSuccessful` false, `isLogin` is
    // false, the message is stored and `signInTarget` stays. A successful login clears the target.
    userLoginAPISuccess: (state, {payload}: PayloadAction<LoginResult>) => ({
      ...state,
      loginLoading: false,
      isLogin: payload.isLoginSuccessful,
      loginError: payload.errorMessage,
      userData: payload.loginResponse,
      signInTarget: payload.isLoginSuccessful ? undefined : state.signInTarget,
      isLoggedOut: false,
    }),
    userLoginAPIFailed: (state, {payload}: PayloadAction<string>) => ({
      ...state,
      ...noLogin,
      loginError: payload,
      isLoggedOut: true,
    }),
    loginBannerAPICall: state => ({
      ...state,
      bannerContentLoading: true,
      bannerContentError: undefined,
      bannerData: undefined,
    }),
    loginBannerAPISuccess: (state, {payload}: PayloadAction<NormalizedResult<unknown>>) => ({
      ...state,
      bannerContentLoading: false,
      bannerContentError: payload.errorMessage,
      bannerData: payload.apiResponse,
    }),
    loginBannerAPIFailure: (state, {payload}: PayloadAction<{errorMessage?: string}>) => ({
      ...state,
      bannerContentLoading: false,
      bannerContentError: payload.errorMessage,
      bannerData: undefined,
    }),
    resetLogin: state => ({...state, ...noLogin, isLoggedOut: true}),
    /** Also forgets an earlier sign-in, which a password sheet would take for a new one. Without a target none is needed. */
    setSignInTarget: (state, {payload}: PayloadAction<LoginState['signInTarget']>) => ({
      ...state,
      ...noLogin,
      signInTarget: payload,
    }),
    // Marks the shopper as signed in without a record: `userData` becomes empty, and
    // `signInTarget` stays.
    setIsLogin: state => ({...state, ...noLogin, isLogin: true}),
    // Raises the flag alone; `isLogin` and `userData` keep their values, unlike after
    // `resetLogin`.
    setLoggedOut: state => ({...state, isLoggedOut: true}),
  },
})

export const userLoginReducer = slice.reducer
export const {
  userLoginAPICall,
  userLoginAPISuccess,
  userLoginAPIFailed,
  loginBannerAPICall,
  loginBannerAPISuccess,
  loginBannerAPIFailure,
  resetLogin,
  setSignInTarget,
  setIsLogin,
  setLoggedOut,
} = slice.actions
