import {render} from '@testing-library/react-native'
import type {Icon} from './drawing'
import {type IconName, Icons} from './Icons'

const drawings: Record<string, string> = {
  logos: `HeaderIcon HeaderIconZV HomepageLogo HomepageLogoZV`,
  'tab bar': `CartSelected CartUnSelected`,
  'check boxes and validation marks': `KXSelectedCheckbox ZVSelectedCheckbox UnSelectedCheckbox UserConsentGreen UserConsentGrey`,
  'toasts, banners and error views': `ToastErrorIcon ToastWarningIcon ToastCancelIcon ErrorIcon WarningIcon SuccessIcon InfoProfileIcon ProfileError ErrorListIcon CloseDark PhoneVerificationSuccess PhoneVerificationFailure CheckFilledIcon WarningInformation`,
  'controls and actions': `KebabIcon CardCVVInfo KeypadIcon FlashOnIcon FlashOffIcon SendIcon ShareAndroid ShareIos EmailLinkIcon DeleteFavoriteIcon`,
  'products and coupons': `Coupon CloseOut SmallerQuantities New StrikeThrough WeeklyDealsIcon WeeklyDealsLarge WeeklyDealsRedIcon SnapEligibleIcon ShoppingCart PdpTickIcon LocationOn BigTavloCouponIcon TavloCouponIcon Tag CategoryIcon`,
  'rating stars': `FullyFilledStar HalfFilledStar EmptyStar StarFilledColor StarFull`,
  'store amenities': `Wic WaterDrop Tobacco EbtZV CreditCard Liquor BillPay Propane Atm RedBox Ice Refregiratedfrozen Helium Meat Fresh Bopis Sdd Freezers MoreChoices Makerloft Munchpoint AmazonLockers IconGreeting`,
  stores: `MapPinSelected MapPinUnselected MapPinSelectedZV MapPinUnselectedZV NavigationIcon ChooseAStoreLocation LocationChooseAStore TimerChooseAStore InStorePickupIcon InStorePickupUnavailableIcon KxInStock KxLimitedStock KxOutOfStock NoStoreIcon`,
  onboarding: `FaceIdIcon FaceIdIconZV FingerPrintIcon FingerPrintIconZV OpenLock OpenLockZV LocationIcon LocationIconZV BellZV`,
  'More tab and inbox': `Bell FavoriteIcon KXFavoriteIcon MystoreDetails RedeemCoupons ShoppingBasket ShoppingBasketZV LocationIconBigZV Notifications`,
  'social networks': `FacebookIcon InstagramIcon TwitterIcon TikTokIcon PinterestIcon`,
  favourites: `HeartEmpty FavoriteCircleIcon BigShoppingListIcon KXFavoriteListPlaceholder`,
  'cart, payment and orders': `InStorePickup PayPal PaypalLogo AddCard CardVisa CardVisaSelected CardMaster CardMasterSelected CardAmex CardAmexSelected CardDiscover CardDiscoverSelected OrderSuccessIcon OrderMap OrderMarker OrderTileIcon OrderPlacedIcon OrderReadyForPickup orderPickedUp shipping Home ZeroOrderHistoryIcon`,
  illustrations: `SearchNoResult SearchNoResultZV EmptyCartIcon LargeSearch CircularDollarIcon ExploreCoupon ExploreIcon DollarRedIcon SavingsMilestoneIcon EllipseIcon`,
  'drawn by no screen': `AccountSelectedZV AccountUnselectedZV BarcodeHeaderBg BrowseSelected BrowseUnselected CircularDottedDollarIcon Delete Eye EyeOff FavoriteIconSelected FavoriteIconUnSelected HomeSelectedZV HomeUnselectedZV IcePlacement KXFavoriteSelected KXFavoriteUnselected MoreHoriz MoreSelectedZV MoreUnselectedZV OrderPickedUpSel OrderReadyForPickupSelected Pace Package RadioSelected RadioSelectedZV RadioUnselected Scan ScanBlackIcon ScanSelected ScanUnselected SelectedCheckbox ShopSelected ShopUnSelected StoreLocationIcon StorePhoneIcon StoreTagIcon Switch TabAccountSelected TabAccountUnselected TabAddBookSelected TabAddBookSelectedZV TabAddBookUnselected TabCouponSelected TabCouponUnselected TabHomeSelected TabHomeUnselected TabMoreSelected TabMoreUnselected Tick TimeIcon WeeklyDeals`,
}
const bitmaps = ['Selected', 'Unselected'].flatMap(state =>
  ['', 'Android', 'ZV', 'ZVAndroid'].map(kind => `MapPin${state}${kind}PNG`),
)

const namesOf = (group: string) => group.split(/\s+/)
const iconOf = (name: string) => Icons[name as IconName] as Icon
const draw = (name: string, props = {}) => {
  const Drawing = iconOf(name)
  return render(<Drawing {...props} />).toJSON() as {props: Record<string, unknown>}
}

it('holds each drawing and bitmap under one name, and nothing else', () => {
  const names = [...Object.values(drawings).flatMap(namesOf), ...bitmaps]
  expect(names).toHaveLength(211)
  expect(Object.keys(Icons).sort()).toEqual(names.sort())
})

it.each(Object.entries(drawings))('draws the pictures of the group: %s', (_, group) => {
  for (const name of namesOf(group)) expect(draw(name)).toMatchObject({props: {bbWidth: expect.any(Number)}})
})

it('draws at its own size unless the caller or the style gives one', () => {
  expect(draw('NoStoreIcon').props).toMatchObject({bbWidth: 160, bbHeight: 160})
  expect(draw('NoStoreIcon', {width: 40, height: 30}).props).toMatchObject({bbWidth: 40, bbHeight: 30})
  expect(draw('Notifications', {style: [{width: 90}, {height: 80}]}).props).toMatchObject({
    bbWidth: 90,
    bbHeight: 80,
  })
})

it.each([
  ['HeaderIcon', 'HeaderIconZV'],
  ['HomepageLogo', 'HomepageLogoZV'],
  ['KXSelectedCheckbox', 'ZVSelectedCheckbox'],
  ['FaceIdIcon', 'FaceIdIconZV'],
  ['FingerPrintIcon', 'FingerPrintIconZV'],
  ['OpenLock', 'OpenLockZV'],
  ['LocationIcon', 'LocationIconZV'],
  ['Bell', 'BellZV'],
  ['SearchNoResult', 'SearchNoResultZV'],
  ['ShoppingBasket', 'ShoppingBasketZV'],
  ['MapPinSelected', 'MapPinSelectedZV'],
  ['MapPinUnselected', 'MapPinUnselectedZV'],
  ['CreditCard', 'EbtZV'],
  ['RadioSelected', 'RadioSelectedZV'],
  ['TabAddBookSelected', 'TabAddBookSelectedZV'],
])('draws %s and %s differently', (kovex, zolvane) => {
  expect(draw(kovex)).not.toEqual(draw(zolvane))
})
