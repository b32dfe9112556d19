/*
 * Holds fixed labels and banner kinds, and passes on one switch from the build settings.
 */
import {buildSettings} from '@/platform/buildSettings'

// Account
export const EDIT = 'Edit'
export const CHANGE = 'Change'
export const SELECT = 'Select'
export const SELECT_A_STORE = 'Select a Store'
export const COMMUNICATIONS = 'Communications'
export const APP_SETTINGS = 'App Settings'
export const PRIVACY_OPTIONS = 'Privacy Options'
export const PRIVACY_POLICY = 'Privacy Policy.'
/**
 * The switch state is a word here, not a boolean. Both strings are truthy, so code must compare
 * them.
 */
export const FACE_ID_SWITCH_ENABLED = 'Yes'
export const FACE_ID_SWITCH_DISABLED = 'No'
export const EMBED_PDF_ANDROID = buildSettings.EMBED_PDF_ANDROID

// Kinds of the profile alert banner
export const PROFILE_ERROR = 'Error'
export const PROFILE_SUCCESS = 'Success'
export const PROFILE_WARNING = 'Warning'
export const PROFILE_INFORMATIONAL = 'Informational'
