import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

const initialState = {
  /** True once the welcome-coupon pop-up has been closed in this session. */
  isWelcomeScreenVisible: false,
}

const slice = createSlice({
  name: 'newUser',
  initialState,
  reducers: {
    setIsWelcomeScreenVisible: (_, {payload}: PayloadAction<{isWelcomeScreenVisible: boolean}>) => ({
      isWelcomeScreenVisible: payload.isWelcomeScreenVisible,
    }),
  },
})

export const newUserReducer = slice.reducer
export const {setIsWelcomeScreenVisible} = slice.actions
