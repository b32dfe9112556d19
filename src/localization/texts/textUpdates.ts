/**
 * Holds the wording for text message updates, including the consent a shopper gives to them. STOP
 * and HELP in the consent texts are words the shopper sends as a reply, so they must stay as they
 * are when the sentence around them changes. The consent wording continues in separate pieces
 * around the names of the legal texts. Their edges differ: label1 ends in a space and
 * labelMessage2 begins with one, while label2 has none, so spacing depends on the piece used.
 */
export const textUpdates = {
  smsNotification: {
    smsUpdates: 'Text Updates',
    optional: 'Optional',
    mobileNumber: 'Mobile Number',
    label1:
      'You have opted in to receive text order updates. Message & data rates may apply. Reply STOP to opt out or HELP for more information. View our ',
    label2: 'and',
    termCondition: 'Terms',
    privacyPolicy: 'Privacy Policy',
  },
  signUpSmsUpdates: {
    title: 'Sign Up for Text Updates',
    title2: 'Text Opt In',
    status: 'Status',
    labelMessage1:
      'By signing up, you agree to get text order updates from Kovex. Up to 5 messages per order. Message & data rates may apply. Reply STOP to opt out or HELP for more information.',
    labelMessage3: 'View Our',
    labelMessage2: ' and',
    save: 'Save',
    mobileText: 'Mobile Number (10 Digits)',
    orderUpdates: 'Order Updates',
    marketingNotification: 'Marketing Notifications',
    textOrderUpdates: 'Text Order Updates',
    textMarketingNotification: 'Text Marketing Notifications',
    orderStatus: 'Enable order updates to receive text notifications related to your order.',
    marketingStatus: 'Enable order updates to receive text notifications related to your order',
    editYourPhone: 'Edit Your Phone Number',
    addYourPhone: 'Add Your Phone Number',
  },
  mobileTextCom: {
    title: 'Mobile Text Communications',
    message: 'Enable text notifications for order updates, deals and promotions',
    header: 'Mobile SMS Communications',
  },
}
