/*
 * Makes one component per stack from the route table: each passes its name to `TableStack`, which
 * looks up root and rows and hands them to `RouteStack`.
 */
import RouteNames from '@/utils/routeNames'
import {rootOf, rowsOf, type StackName} from './routes'
import {RouteStack, type StackRow} from './Stack'

/**
 * Extra rows follow those of the table and can't supply the root.
 */
const TableStack = ({name, more = []}: {name: StackName; more?: StackRow[]}) => (
  <RouteStack root={rootOf(name)} rows={[...rowsOf(name), ...more]} />
)

export const HomeStack = () => <TableStack name="home" />
export const ShopStack = () => <TableStack name="shop" />
export const AddsAndBooksStack = () => <TableStack name="weeklyAd" />
export const CouponsStack = () => <TableStack name="coupons" />
export const CartStack = () => <TableStack name="cart" />
export const AccountStack = () => <TableStack name="account" />
export const MoreStack = () => <TableStack name="more" />

/**
 * Must stay below `CouponsStack`, which is read while the module loads.
 */
const couponsTab = [{name: RouteNames.tabCoupons, screen: CouponsStack}]

/** First run, sign-in and onboarding, before the tabs are shown. The coupons tab's stack is nested in it. */
export const OnboardingStackScreen = () => <TableStack name="onboarding" more={couponsTab} />
