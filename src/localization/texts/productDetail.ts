/**
 * Holds the wording of the product page, from badges and coupons to the cart messages and store
 * pickup. Some texts are only the start of a label: "View Cart (" needs a count and a closing
 * bracket after it, as in "View Cart (3)", and "Max " needs a number. The limit in maxItemPerOrder
 * is different, because the 6 is written into the sentence and doesn't follow a limit that is
 * changed elsewhere. The prompt to add to the cart has one heading for a shopper who is logged in
 * and another, with an explanation, for one who isn't.
 */
export const productDetail = {
  productDetail: {
    selectStore: 'Select a Store',
    outOfStock: 'Out of Stock',
    forYourStore: 'For Your Store',
    change: 'Change',
    each: 'each',
    tavloCoupon: 'TAVLO COUPON',
    sale: 'SALE',
    new: 'NEW!',
    bestSeller: 'BESTSELLER',
    trending: 'TRENDING',
    sku: 'SKU',
    AvailableCoupons: 'Available Coupons',
    CouponDisclaimerPartOne: 'Coupons are redeemable in store only.',
    CouponDisclaimerPartTwo: 'See coupon details for terms.',
    was: 'Was',
    product_was: 'was',
    qty: 'Qty',
    disclaimer: '*price, availability & selection may vary by location',
    snapEligible: 'SNAP Eligible',
  },
  ProductAndSpecificationText: {
    productDescription: 'Product Description',
    specifications: 'Specifications',
  },
  tavloCouponBannerAd: {
    getCoupon: 'Get Coupon',
    sponsored: 'Sponsored',
  },
  productCarousalPDP: {
    title: 'You Might Also Like',
  },
  pdpAddToCartModal: {
    nonLoggedInUserHeading: 'Action Required',
    loggedInUserHeading: 'Added to Cart',
    itemsAdded: 'View Cart (',
    nonLoggedInUserText: 'To add items to your cart, please log in or sign up.',
    addToCart: 'Add to Cart',
  },
  minimumQuantityPopUp: {
    heading: 'Minimum Quantity Required',
    content: 'This item has a minimum order quantity. Please add more to continue.',
    buttonTxt: 'Ok',
  },
  bopisInStorePickup: {
    noStoreSelected: 'No Store Selected',
    inStorePickupLabel: 'In-Store Pickup',
    inStore: 'In-Store',
    freePickupLabel: 'FREE Pickup',
    orderWithinLabel: 'Order within',
    addToCartLabel: 'Add to Cart',
    countMaxLabel: 'Max ',
    checkNearByStore: 'Check Nearby Stores',
    noSupportBopisStore:
      'This store currently does not support In-Store Pickup. Check nearby stores to proceed.',
    maxItemPerOrder:
      'There is a Max of 6 per item for app orders to help with fulfillment and availability for users.',
    stockInLowAvailabilityBopis:
      'Your store has low stock, visit your store or to purchase online check nearby stores with in-stock quantities.',
    productNotBopisInfo: 'This item is not available for in-app purchases. Visit your store to purchase.',
    freePickupDetailsLabel: 'In-Store Pickup Details',
  },
}
