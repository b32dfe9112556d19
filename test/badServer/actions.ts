/*
 * Describes, screen by screen, the shopper's actions that are tried against a failing server. An
 * entry says how to reach a button, which step sends the request, how to get back after a failure,
 * and how success or a failure message is recognized. The constants above the table are steps:
 * functions that do nothing until a test runs them, combined by inTurn and shared by several
 * entries. The sandbox is imported first so that it is loaded before the app's own modules.
 */
import '../sandbox'
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native'
import {registerUser} from '@/api/profile'
import {readPreferredStore, readProfile} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {navigationRef} from '@/navigation/navigationRef'
import {screens} from '@/navigation/screens'
import {device} from '@/platform/__mocks__/device'
import {updateEcommTokenInStorage} from '@/utils/userStorage'
import {gina} from '../fixtures'
import {sandbox} from '../sandbox'
import {
  answerAlert,
  find,
  fire,
  inTurn,
  isShowing,
  leaveAndReturn,
  loaded,
  type Step,
  tap,
  type,
  unlessShowing,
} from './gestures'
import {byLink, clippedTab, currentStore, type Row, type ScreenName} from './rows'

/** `prepare`, `open` and `steps` lead to the button, while the server works normally. */
export type Action = Omit<Row, 'shows' | 'ownCall' | 'offersRetry' | 'skipsRecovery'> & {
  /** The shopper's action, repeated in each attempt. */
  send: Step
  /** Leads back to the button after a failure. */
  again?: Step
  /** A text that shows, or a condition that is true, only after a success. */
  done: RegExp | (() => boolean)
  /** The page's message for a failure. An alert is accepted instead. */
  tells?: RegExp
  /** No message is expected after a lost connection, or after any failure. Offline there is always an alert. */
  silentOn?: 'drop' | 'all'
}

/**
 * The login, sign-up, profile, password change and renewed login are all reached by this one test
 * id, so the step works on whichever of these pages is open.
 */
const password = (text: string) => type({'KXSecureTextInput:InputText': text})
/**
 * Types five digits and then all six. In a repeated attempt the text therefore changes again, even
 * if the field still holds the six digits of the attempt before.
 */
const code = inTurn(...['12345', '123456'].map(text => type({'OTPInputTextHiddenTextInput:TestID': text})))
const general = /An error occurred/

/**
 * Stops short of the button: pressing it is the send step of signUp, which has to happen while the
 * server fails. The checkbox is found by a part of its label, because the label holds more text
 * than that.
 */
const fillInSignUp = inTurn(
  type({
    'KXSignUp:FirstName': 'Gina',
    'KXSignUp:LastName': 'Smith',
    'KXSignUP:PhoneNumber': gina.phoneNumber,
    'KXSignUp:Email': gina.email,
  }),
  password(gina.password),
  async () => fireEvent.press(screen.getByRole('checkbox', {name: /Privacy Policy/})),
)
/**
 * Runs after fillInSignUp and ticks the checkbox before it types into the id field. Nine digits
 * are valid whether associate offers are on (7 to 10) or off (exactly 9), so the entry doesn't
 * depend on that switch.
 */
const addAssociateId = inTurn(
  async () => fireEvent.press(screen.getByRole('checkbox', {name: /Employee or Associate/})),
  type({'KXSignUp:EmployeeID': '123456789'}),
)
/**
 * Shared by both sign-up entries, which add their own steps. A failure must show the general
 * message, except after a lost connection, where silence is accepted too.
 */
const signUp = {
  open: ['signUp'],
  isGuest: true,
  send: tap('KXSignUp:CreateAccountButton'),
  done: /^PhoneVerification/,
  tells: general,
  silentOn: 'drop',
} satisfies Action

/**
 * The open entry below holds a reference to this object from the moment the module loads. The
 * ciamId is still empty then and is filled in by prepare.
 */
const registered = {ciamId: '', loginResponse: gina}
const verification = {
  open: ['phoneVerification', registered],
  isGuest: true,
  // Registers an account while the server works, because the verification page needs the id of an
  // existing one. Object.assign changes the object in place; a new object would leave the page
  // with the empty id. For the same reason this has to run before the page opens.
  prepare: async () => Object.assign(registered, {ciamId: (await registerUser(gina))?.data?.ciamId}),
} satisfies Partial<Action>

/**
 * The label is part of the test id, so it must match the profile row's text exactly, as in "ZIP
 * Code".
 */
const edit = (label: string) => tap(`ProfileView:RenderItemMainView${label}`)
const save = tap('ProfileUpdateComponent:saveButton')
const newZipCode = inTurn(edit('ZIP Code'), type({'FieldComponent:input': '37075'}))
/**
 * A failure may leave the editor open or close it. While its save button still shows, the step is
 * skipped and the next attempt just presses save again; otherwise the editor is opened and filled
 * in anew.
 */
const ifEditorClosed = (step: Step) => unlessShowing('ProfileUpdateComponent:saveButton', step)
/**
 * The password is changed in two stages, each with its own save. This is the first, and the entry
 * for the new password goes through it, including the save, before the server starts to fail.
 */
const oldPassword = inTurn(edit('Password'), password('Kovex2026!'))
/**
 * The field appears once the old password has been accepted, so findByLabelText waits for it where
 * a direct lookup would throw.
 */
const newPassword = async () =>
  fireEvent.changeText(await screen.findByLabelText('New Password'), 'Summer26!')
/**
 * The entry for the code compares the stored profile with this number. That proves a success only
 * as long as the signed-in shopper starts with a different one.
 */
const newNumber = inTurn(edit('Phone Number'), type({'PhoneNumberEdit:Input': gina.phoneNumber}))
/**
 * Also used on the order confirmation, where the same number editor opens.
 */
const askForCode = tap('PhoneNumberEdit:NextButton')

/**
 * Serves both creating and renaming. The two entries tell their results apart by the message, not
 * by the list's name.
 */
const listName = type({'ListManipulationOverlay:list-name-input': 'Picnic'})
const applyName = tap('ListManipulationOverlay:apply-button')
/**
 * Opens the list's menu and picks a row: manageList('rename') taps the icon and then
 * "ListManipulationOverlay:rename-list". For deleting, that second tap is already the action under
 * test.
 */
const manageList = (row: string) => tap('KXCategoryHeader:RightIcon', `ListManipulationOverlay:${row}-list`)
const list: Row['open'] = ['shoppingListDetail', {selectedItem: {favoriteId: 'L2', name: 'Party'}}]

const product: Row['open'] = ['productDetail', {productId: 'KX10002'}]
const products: Row['open'] = ['productList', byLink({dataID: 'snacks'})]
const coupon: Row['open'] = ['couponDetail', {couponDetail: {id: '500120'}}]
const clip = tap('couponTile:clipCouponButton')
/**
 * The test id contains the state, so this step needs a product that isn't saved yet and can be
 * repeated only while saving has failed.
 */
const heart = tap('FavoriteButton:UnSelected')
/**
 * Three taps form one step, so each attempt starts by opening the sort options again. The option
 * is the visible name, which the entry then looks for in the page as proof.
 */
const sortBy = (option: string) =>
  tap('FilterAndSorting:SortButton', `SortOptions:${option}`, 'SortModal:ShowResultsButton')
/**
 * Leads back to a finder that is ready for the next search. If the search field has gone, it
 * leaves through the home button and navigates to the finder again, inside act because no press
 * triggers that change of state. In both cases it then waits for the Gallatin store, so the next
 * search starts from a loaded list.
 */
const reopenFinder = inTurn(
  unlessShowing(
    'StoreFinder:SearchBarTextInput',
    inTurn(tap('Back To Home'), () => act(() => navigationRef.navigate('StoreFinder'))),
  ),
  () => find(/^Kovex Gallatin, Store/),
)
/**
 * Asks the stored store instead of the page, since a text on the screen could change before the
 * choice is saved.
 */
const isAtNorfolk = () => readPreferredStore()?.storeId === '21750'
/**
 * Returns a function, because prepare must set the stock when the test runs, not when the table is
 * built.
 */
const stockInNorfolk = (stock: string) => () => {
  // Without the permission, the page can't go by the device's position.
  device.permissionAnswers.location = 'blocked'
  // Only KX10001 gets the given stock, while KX10217 is available in both cases. With IN_STOCK the
  // store can be changed at once; with OUT_OF_STOCK the shopper first has to agree to give up an
  // item.
  sandbox.state('products', {KX10001: {stock: {21750: stock}}, KX10217: {stock: {21750: 'IN_STOCK'}}})
}
/**
 * Sells out the same product in store 21749, the current one. Once the shopper removes it, the
 * cart entry expects one item to be left.
 */
const sellOutTowels = () => sandbox.state('products', {KX10001: {stock: {21749: 'OUT_OF_STOCK'}}})
const shopInNorfolk = tap('Shop from this Store, Kovex Norfolk')
/**
 * The current store is set to 21749 so that choosing Norfolk, 21750, is a real change, which
 * isAtNorfolk can then detect.
 */
const chooser: Row['open'] = [
  'chooseAStore',
  {isCartScreen: true, currentStore: {...currentStore, storeId: '21749'}},
]

/**
 * The search is limited to the payment header because the button's test id names no section, and
 * getByTestId throws if it finds more than one match.
 */
const choosePayment = async () =>
  fireEvent.press(
    within(await find('CheckoutComponent:PaymentHeader')).getByTestId('CartCheckoutHeader:RightAction'),
  )
/**
 * Ends before Continue. That tap is what the checkout's PayPal entry tests, while payByPayPal
 * takes it as an ordinary step.
 */
const choosePayPal = inTurn(loaded(choosePayment), loaded(tap('Pay With PayPal')))
/**
 * Where this leads depends on the choice before it: to the PayPal sheet after choosePayPal, to the
 * card form in openCardForm, which chooses nothing.
 */
const goOn = tap('PaymentOptionModal:Continue')
/**
 * Stands in for the shopper's approval on PayPal's page: the test reports a new address to the web
 * view, as if the site had redirected there.
 */
const approvePayPal = async () => {
  const page = await find('PayPalComponent:WebView')
  // Everything from "approval" to the end of the address is replaced, including its query, so
  // "approval?a=1" becomes "approved?token=EC-1&PayerID=Pciam-ann". The host and the path before
  // it stay as the app requested them.
  fireEvent(
    page,
    'addressChange',
    `${page.props.url.replace(/approval.*/, 'approved')}?token=EC-1&PayerID=Pciam-ann`,
  )
}
/**
 * Leaves the checkout with an approved payment, ready for placeOrder. resumeCheckout runs it again
 * when the page asks to review the payment details.
 */
const payByPayPal = inTurn(choosePayPal, goOn, approvePayPal)
const placeOrder = tap('KXSubTotalItemButton:Button')
/** A failed order also clears the loaded cart, and either button loads it again. Offline the cart stays. */
const resumeCheckout = inTurn(
  unlessShowing('KXSubTotalItemButton:SubTotal', () =>
    isShowing(/review payment details/)() ? payByPayPal() : placeOrder(),
  ),
  () => find('KXSubTotalItemButton:SubTotal'),
)
const openCardForm = inTurn(loaded(choosePayment), goOn)
/**
 * Fills in the form but doesn't save it; saving is the tested action. The state is picked from a
 * list, so it takes taps instead of typing. The final wait lets the address lookup go out while
 * the server still works, because otherwise it could fall into the tested attempt. The card's last
 * four digits return in the expected text "Visa *1111".
 */
const fillInCard = inTurn(
  openCardForm,
  type({
    'Card:NameOnCard': 'Ann Miller',
    'Card:CardNumber': '4111111111111111',
    'Card:Expiration': '1249',
    'Card:CVV': '123',
    'Address:FirstName': 'Ann',
    'Address:LastName': 'Miller',
    'Address:AddressLine1': '45 Maple Ct',
    'Address:City': 'Chesapeake',
    'Address:ZipCode': '23320',
    'Address:Phone': '7575550100',
  }),
  tap('Address:State', 'Virginia'),
  () => waitFor(() => expect(sandbox.requests('/address-exp-svc')).not.toEqual([])),
)
/**
 * Empties the field first, so that a repeated attempt changes the text again and can ask for
 * suggestions anew. The typed part is incomplete on purpose: the entries expect "903 Juniper Ln"
 * to be offered for it.
 */
const typeStreet = inTurn(type({'Address:AddressLine1': ''}), type({'Address:AddressLine1': '903 JUN'}))
/**
 * The order details are registered beside this page because one entry navigates there, and React
 * Navigation can't open a screen that no navigator knows.
 */
const confirmation: Row['open'] = [
  'orderConfirmation',
  {orderData: {orderId: 'KX90001'}},
  {beside: {ViewOrderDetails: screens.ViewOrderDetailScreen}},
]

// biome-ignore format: one line per action
export const actions = {
  LoginScreen: {
    'logging in':          {open: ['login'], isGuest: true, steps: inTurn(type({'KXLogin:EmailInput': 'ann@example.com'}), password('Kovex2026!')), send: tap('KXLogin:NextButton'), done: isUserAlreadyLoggedIn, tells: general, brands: 'both'},
  },
  SignUpScreen: {
    'signing up':          {...signUp, steps: fillInSignUp, brands: 'both'},
    'an associate id':     {...signUp, steps: inTurn(fillInSignUp, addAssociateId)},
  },
  PhoneNumberVerificationScreen: {
    'the code':            {...verification, send: inTurn(code, tap('KXPhoneVerification:CreateAccountButton')), done: isUserAlreadyLoggedIn, tells: general},
    'a new code':          {...verification, send: tap('KXPhoneVerification:SendAgainButton'), done: /code has been sent/, silentOn: 'drop'},
  },
  ResetPasswordScreen: {
    'asking for a link':   {open: ['resetPassd'], isGuest: true, steps: type({'ResetPassword:InputField': 'ann@example.com'}), send: tap('ResetPassword:HandleResetPassword'), done: /^ResetPassdRecoveryLink/},
  },
  ChangePassword: {
    'a new password':      {open: ['changePassd', {code: 'RESET1'}], isGuest: true, steps: password('Changed2026!'), send: tap('ChangePassword:PasswordButton'), done: /^changePassdConfirmation/},
  },
  ProfileScreen: {
    'a field':             {open: ['profile'], steps: newZipCode, send: save, done: /Updated successfully/, again: ifEditorClosed(newZipCode), tells: general},
    'the old password':    {open: ['profile'], steps: oldPassword, send: save, done: /New Password/, tells: general, again: ifEditorClosed(oldPassword)},
    'the new password':    {open: ['profile'], steps: inTurn(oldPassword, save, newPassword), send: save, done: /success/i, silentOn: 'drop'},
    'a phone number':      {open: ['profile'], steps: newNumber, send: askForCode, done: isShowing('VerifyMobileNumber:sendAgain'), tells: /enter a valid phone/},
    'its code':            {open: ['profile'], steps: inTurn(newNumber, askForCode), send: inTurn(code, tap('VerifyMobileNumber:VerifyButton')), done: () => readProfile()?.phoneNumber === gina.phoneNumber, tells: general},
    'a new code':          {open: ['profile'], steps: inTurn(newNumber, askForCode), send: tap('VerifyMobileNumber:sendAgain'), done: /code has been sent/, tells: /enter a valid phone/},
  },
  AccountSubSettings: {
    'the e-mail switch':   {open: ['subSettings', {title: 'Communications'}], steps: () => find('EmailOptin:Section:toggle'), send: fire('EmailOptin:Section:toggle', 'valueChange', false), done: () => !screen.getByTestId('EmailOptin:Section:toggle').props.value},
  },
  MobileSmsCommunication: {
    'the text choices':    {open: ['mobileSmsCommunication'], steps: fire('SMSOptIn:Section:toggle', 'valueChange', false), send: tap('MobileSmsBtn:TestID'), done: /^Home/},
  },
  DeleteAccountScreen: {
    'deleting':            {open: ['deleteAccount', undefined, {stack: 'account', beside: {Account: screens.AccountScreen}}], isStep: true, send: inTurn(tap('deleteAccount:PrimaryButton'), answerAlert('Continue')), again: tap('Delete Account'), done: () => !isUserAlreadyLoggedIn(), brands: 'ZV', tells: /unable to complete/},
  },

  StoreFinderScreen: {
    'a search':            {open: ['storeFinder'], steps: () => find(/^Kovex Gallatin, Store/), send: inTurn(type({'StoreFinder:SearchBarTextInput': 'Dallas'}), fire('StoreFinder:SearchBarTextInput', 'submitEditing')), done: /Kovex Dallas/, again: reopenFinder, tells: /has gone wrong/},
    'choosing':            {open: ['storeFinder'], send: tap(/^Kovex Gallatin, Store/), steps: () => find(/^Kovex Gallatin, Store/), done: () => readPreferredStore()?.storeNumber === '1841', silentOn: 'drop'},
  },
  StoreDetailsScreen: {
    'choosing':            {open: ['storeDetails', {selectedStoreId: '21750'}], send: tap('StoreDetails:MakeThisMyStoreButton'), done: isAtNorfolk, silentOn: 'drop'},
  },
  ChooseAStoreScreen: {
    'choosing':            {open: chooser, prepare: stockInNorfolk('IN_STOCK'), send: shopInNorfolk, done: isAtNorfolk, silentOn: 'drop'},
    'giving up items':     {open: chooser, prepare: stockInNorfolk('OUT_OF_STOCK'), steps: shopInNorfolk, send: tap('Update Store and Remove Items'), again: shopInNorfolk, done: isAtNorfolk, silentOn: 'drop'},
  },

  CouponDetailScreen: {
    'clipping':            {open: coupon, send: clip, done: /Scan To Redeem/, tells: /unable to clip/},
  },
  CouponScreen: {
    'unclipping':          {open: clippedTab, isRoot: true, steps: () => find('5 Coupons'), send: inTurn(async () => fireEvent.press(screen.getAllByRole('button', {name: 'Unclip', disabled: false})[0]), answerAlert('Unclip')), done: /has been unclipped/, tells: /unable to clip/},
    'the expiring ones':   {open: ['coupons'], isRoot: true, send: tap('Expiring Soon'), again: tap('Recommended'), done: /^11 Coupons/m, silentOn: 'all'},
  },
  ProductListScreen: {
    'more products':       {open: products, send: tap('LoadMore:Button'), done: /Showing 3\d of/, tells: general},
    'another order':       {open: products, send: sortBy('Top-Rated'), done: /^Top-Rated/m, tells: general},
    'a filter':            {open: products, send: tap('FilterAndSorting:FilterButton', 'Price', '$2 to $5'), done: /^25 Products/m, tells: general},
  },
  SearchProductListing: {
    'suggestions':         {open: ['searchProductListing'], send: type({'KXPlpSearchHeader:searchInput': 'pa'}), again: type({'KXPlpSearchHeader:searchInput': ''}), done: isShowing('List:Title'), silentOn: 'drop'},
  },
  ScanProductScreen: {
    'a coupon’s check':    {open: ['scanProductScreen', {showBack: true, checkIfProductQualify: true, couponId: '500101'}], send: inTurn(unlessShowing('KXScanOptionComponent:EnterBarCodeInput', tap('Enter Code')), type({'KXScanOptionComponent:EnterBarCodeInput': '2000115100013'}), tap('Submit')), done: /Qualifies/, silentOn: 'drop'},
  },
  ProductDetailScreen: {
    'adding to the cart':  {open: product, send: tap('addToCart:Action'), done: /Added to Cart/, silentOn: 'drop'},
    'the heart':           {open: product, send: heart, done: /Saved to Shopping List/, silentOn: 'drop'},
    'another list':        {open: product, steps: inTurn(loaded(heart), tap('Move or add to more lists', 'Camping')), send: tap('Apply'), done: /Saved to Camping/, silentOn: 'drop'},
    'more reviews':        {open: product, send: tap('NextPage:TestID'), done: /9-16 of 22/, silentOn: 'drop'},
    'reporting a review':  {open: product, send: tap('KX:FEEDBACK_APPROPRIATE'), done: /^Reported/m, silentOn: 'drop'},
  },
  ShoppingListScreen: {
    'creating':            {open: ['shoppingList'], steps: inTurn(loaded(tap('ShoppingList:createNew')), listName), send: applyName, done: /has been created/, silentOn: 'drop'},
  },
  ShoppingListDetailScreen: {
    'renaming':            {open: list, steps: inTurn(manageList('rename'), listName), send: applyName, done: /renamed successfully/, silentOn: 'drop'},
    'deleting':            {open: list, send: manageList('delete'), done: /^Home/, tells: /^Error$/m},
    'removing a product':  {open: list, send: tap('ShoppingListDetail: DeleteItem'), done: /Item Removed/, silentOn: 'drop'},
  },

  CartScreen: {
    'a quantity':          {open: ['cart'], isRoot: true, send: tap('add quantity'), done: /\(4 Items\)/, silentOn: 'drop', again: leaveAndReturn},
    'removing a line':     {open: ['cart'], isRoot: true, send: tap('CartProduct:Delete'), done: /\(1 Items\)/, silentOn: 'drop', again: leaveAndReturn},
    'PayPal':              {open: ['cart'], isRoot: true, send: tap('KXButton:PayPal'), done: isShowing('PayPalComponent:Sheet'), silentOn: 'drop'},
    'what is sold out':    {open: ['cart'], isRoot: true, prepare: sellOutTowels, send: tap('Remove this item from cart'), again: leaveAndReturn, done: /\(1 Items\)/, silentOn: 'drop'},
  },
  KXRefreshTokenLogin: {
    'logging in again':    {open: ['plp'], isRoot: true, prepare: () => updateEcommTokenInStorage(''), steps: inTurn(tap('MoreTopTabsOrderContainer:TestID'), password('Kovex2026!')), send: tap('KXRefreshTokenLogin:LoginButton'), done: /^OrderList/, tells: general},
  },
  CheckOutScreen: {
    'PayPal':              {open: ['checkout'], steps: choosePayPal, send: goOn, done: isShowing('PayPalComponent:Sheet'), silentOn: 'drop'},
    'address suggestions': {open: ['checkout'], steps: openCardForm, send: typeStreet, done: /903 Juniper Ln,/, silentOn: 'drop'},
    'a suggested address': {open: ['checkout'], steps: inTurn(openCardForm, typeStreet, () => find(/^903 Juniper Ln,/)), send: tap(/^903 Juniper Ln,/), again: inTurn(typeStreet, () => find(/^903 Juniper Ln,/)), done: () => screen.queryByDisplayValue('903 Juniper Ln') !== null, silentOn: 'drop'},
    'a card':              {open: ['checkout'], steps: fillInCard, send: tap('Address:Save'), done: /Visa \*1111/, tells: /Unable to validate payment|Network Error/},
    'placing the order':   {open: ['checkout', undefined, {beside: {orderConfirmation: screens.OrderConfirmationScreen}}], steps: payByPayPal, send: placeOrder, again: resumeCheckout, done: /^orderConfirmation/, tells: /review payment details|Network Error/},
  },
  OrderConfirmationScreen: {
    'text updates':        {open: confirmation, isStep: true, steps: inTurn(tap('buttonTestId'), fire('notificationSectionTestId:toggle', 'valueChange', false)), send: tap('SmsUpdatesBtnTestID'), done: () => readProfile()?.smsOptInOrder === false},
    'another number':      {open: confirmation, isStep: true, steps: inTurn(tap('buttonTestId', 'button:TestId'), type({'PhoneNumberEdit:Input': gina.phoneNumber})), send: askForCode, done: isShowing('VerifyMobileNumber:sendAgain'), tells: /enter a valid phone/},
  },
  ViewOrderDetailScreen: {
    'opening it':          {open: confirmation, isStep: true, send: tap('View Order Details'), done: /^ViewOrderDetails/, silentOn: 'drop'},
  },
} satisfies Partial<Record<ScreenName, Record<string, Action>>>
