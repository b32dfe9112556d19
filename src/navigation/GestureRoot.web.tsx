import {Fragment} from 'react'

export const GestureRoot = Fragment
