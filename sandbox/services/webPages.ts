/*
 * Builds the web pages that belong to the app: fixed texts, pages for single coupons and products,
 * a viewer for documents and a reply to forms. showPage looks for a path in the table of pages
 * first, then for a kind and an id, and ends with a 404 page. Every page goes through htmlPage,
 * which escapes the title but inserts the body as it is. Text from requests or state must
 * therefore be escaped before it becomes part of a body.
 */
import {ordersHint} from '../chains'
import type {Answer, Handler, Route} from '../router'
import {appFont, fontRoutes} from './webFont'

const escapes: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;'}
/**
 * All five signs are replaced in one pass, so the & of a new entity isn't escaped again: "R&D"
 * becomes "R&amp;D". A second call would do that and show the entity to the reader, so titles go
 * to htmlPage unescaped.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, sign => escapes[sign])

// The app's web view has its own header, so the page hides its header there.
const style = `${appFont}
body {margin: 0; line-height: 1.5; color: #363230; background: #fff}
header {background: #f55a00; color: #fff; font-size: 22px; font-weight: 800; padding: 14px 20px}
[data-in-app] header {display: none}
main {max-width: 640px; margin: 0 auto; padding: 20px; overflow-wrap: break-word}
h1 {font-size: 26px; line-height: 1.2; margin: 8px 0 16px} h2 {font-size: 19px; margin: 28px 0 8px}
a {color: #0041cc} a.button, button {display: inline-block; border: 0; border-radius: 4px; font: inherit;
font-weight: 700; padding: 12px 28px; background: #cc4b00; color: #fff; text-decoration: none}
label {display: block; margin: 14px 0; font-weight: 600} input, textarea, select {display: block; width: 100%;
box-sizing: border-box; margin-top: 6px; padding: 12px; font: inherit; border: 1px solid #867c79; border-radius: 6px}
embed {width: 100%; height: 85vh; border: 0}`

/** `html` is the page below its title, as HTML. */
export const htmlPage = (title: string, html: string, status = 200): Answer => ({
  status,
  headers: {'content-type': 'text/html; charset=utf-8'},
  body: `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)} | Kovex</title><style>${style}</style></head>
<body><header>Kovex</header><main><h1>${escapeHtml(title)}</h1>${html}</main></body></html>`,
})

type Section = [heading: string, text: string]

/**
 * Headings and texts go in as HTML, without escaping, which lets a section hold a link, as the
 * privacy policy does.
 */
const sections = (intro: string, ...parts: Section[]) =>
  `<p>${intro}</p>${parts.map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`).join('')}`

/**
 * Without an action the form is posted to the address of its own page, where takeForm answers.
 */
const form = (fields: string, button: string) =>
  `<form method="post">${fields}<p><button type="submit">${button}</button></p></form>`

const emailField =
  '<label>Email address <input name="email" type="email" autocomplete="email" required></label>'

/**
 * Keys are paths below /web, with a leading slash and, except for the first page, none at the end.
 * showPage makes its names in this form, so a key of another form would never be found. The title
 * is plain text, because htmlPage escapes it, and the second entry is ready HTML.
 */
const pages: Record<string, [title: string, html: string]> = {
  '/': [
    'Good things, small prices',
    `<p>Find this week's deals, clip coupons and see what is new in your store.</p>
<p><a class="button" href="/web/weekly-ads">See the weekly ad</a></p>
<ul><li><a href="/web/faq-general">Help</a></li><li><a href="/web/contact-kovex">Contact us</a></li>
<li><a href="/web/privacy-policy">Privacy policy</a></li></ul>`,
  ],
  '/mobile-terms-conditions': [
    'Terms & Conditions',
    sections(
      'These terms hold for this app.',
      [
        'Your account',
        'Keep your password to yourself. You are responsible for what happens in your account.',
      ],
      ['Prices and stock', 'Prices and stock differ by store and may change during the day.'],
      ['Orders', 'Orders are picked up in the store that you choose. Bring your pickup barcode.'],
      ['Text messages', 'Message and data rates may apply. Reply STOP to end and HELP for help.'],
    ),
  ],
  '/tavlo-coupons-terms': [
    'Tavlo Coupons® Terms',
    sections(
      'Tavlo Coupons are digital coupons that you clip to your account.',
      [
        'Clip',
        'A clipped coupon is taken off at the register once you enter your phone number or scan your ID.',
      ],
      ['Limits', 'Each coupon is good once and until its last day.'],
      ['Cash back offers', 'Partner offers are paid back to your account after the purchase.'],
    ),
  ],
  '/privacy-policy': [
    'Privacy Policy',
    sections(
      'This page tells what we know about you, and why.',
      [
        'What we collect',
        'Your name, contact data, purchases, clipped coupons and, if you allow it, your location.',
      ],
      ['What we use it for', 'To run your account, show deals that fit you and improve our stores.'],
      ['Your choices', '<a href="/web/privacy-requests">Ask for your data, or have it deleted.</a>'],
    ),
  ],
  '/coupon-policy': [
    'Coupon Policy',
    sections(
      'We are happy to take your coupons.',
      ['Together', 'One manufacturer coupon and one store coupon for each item.'],
      ['Not accepted', 'Copies, expired coupons, and coupons for other stores.'],
    ),
  ],
  '/faq-general': [
    'Help',
    sections(
      'Answers to what shoppers ask most.',
      ['How do I clip a coupon?', 'Open Coupons and tap Clip. It is taken off when you pay.'],
      ['How do I change my store?', 'On Home, tap Change beside your store, and choose another one.'],
      ['Where is my order?', `${ordersHint} We also send you a message when it is ready.`],
      ['I forgot my password', 'Tap Forgot Password when you log in, and follow the link in our email.'],
    ),
  ],
  '/contact-kovex': [
    'Contact Us',
    `<p>Call <a href="tel:+18005550142">1-800-555-0142</a>, every day from 8 am to 9 pm, or write to us.</p>
${form(`${emailField}<label>Your message <textarea name="message" rows="5" required></textarea></label>`, 'Send')}`,
  ],
  '/privacy-requests': [
    'Privacy Requests',
    form(
      `${emailField}<label>What should we do? <select name="request"><option>Delete my account and data</option>
<option>Send me my data</option><option>Correct my data</option></select></label>`,
      'Send request',
    ),
  ],
  '/california-information-sharing': [
    'California Information Sharing Disclosure',
    '<p>Residents of California may ask once a year which data we shared with others for their marketing.</p>',
  ],
  '/email-sign-up': ['Email Sign Up', form(emailField, 'Sign up')],
  '/associate-id': [
    'Your associate ID',
    `<p>Your associate ID has nine digits. You find it on your badge and on your pay slip.</p>
<p>With it you see offers for associates only.</p>`,
  ],
  '/weekly-ads': [
    'Weekly Ad',
    '<p>The weekly ad of your store is in the app.</p><p><a class="button" href="kxshop://flyers">Open the app</a></p>',
  ],
}

const showPage: Handler = ({params}, state) => {
  // "faq-general" and "faq-general/" both become "/faq-general", and an empty rest becomes "/",
  // the first page.
  const name = `/${params.rest.replace(/\/$/, '')}`
  const page = pages[name]
  if (page) return htmlPage(...page)
  // "/product/KX71" splits into an empty text, "product" and "KX71". The empty one is skipped, and
  // a missing id becomes an empty text.
  const [, kind, id = ''] = name.split('/')
  // name already starts with a slash, so a single one after the colon is enough to make two. It
  // comes from the request and is put into an attribute, hence the escaping.
  const openApp = `<p><a class="button" href="kxshop:/${escapeHtml(name)}">Open the app</a></p>`
  if (kind === 'coupon-details') {
    const coupon = state.coupons.get(id)
    // An unknown id isn't answered here but falls through to the 404 page at the end, as with
    // products below.
    if (coupon) return htmlPage(coupon.offer, `<p>${escapeHtml(coupon.description)}</p>${openApp}`)
  }
  if (kind === 'product') {
    const product = state.products.get(id)
    if (product) return htmlPage(product.name, `<p>${escapeHtml(product.description)}</p>${openApp}`)
  }
  if (kind === 'social') return htmlPage(`Kovex on ${id}`, '<p>News and deals, every day.</p>')
  if (kind === 'app') return htmlPage('The Kovex app', '<p>You have the newest version.</p>')
  return htmlPage('Page not found', '<p><a href="/web/">Go to the first page</a></p>', 404)
}

/** Only for documents on this server. */
const showPdf: Handler = ({query, origin}) => {
  const address = query.get('url') ?? ''
  // The slash after the origin is part of the check: without it, a longer host or port that begins
  // with the same characters would pass too. A missing url becomes an empty text and also gets the
  // 404 page.
  if (!address.startsWith(`${origin}/`)) return htmlPage('Document not found', '', 404)
  return htmlPage('Document', `<embed type="application/pdf" src="${escapeHtml(address)}">`)
}

/**
 * The fields are neither read nor stored, so the answer is the same whatever was sent.
 */
const takeForm: Handler = () => htmlPage('Thank you', '<p>We have received your request.</p>')

export const webPageRoutes: Route[] = [
  ['GET', '/web', (call, state) => showPage({...call, params: {rest: ''}}, state)],
  ...fontRoutes,
  ['GET', '/web/pdf', showPdf],
  ['GET', '/web/*', showPage],
  ['POST', '/web/*', takeForm],
]
