import type {OrderData} from './types'

const longDate = (now: Date, days: number) =>
  new Date(now.getTime() + days * 86_400_000).toLocaleDateString('en-US', {
    dateStyle: 'long',
    timeZone: 'UTC',
  })

export const orders = (now: Date): OrderData[] => [
  {
    orderId: 'KX90001',
    email: 'ann@example.com',
    orderDate: longDate(now, -1),
    orderStatus: 'ReadyForPickup',
    receiptNumber: '174900012345',
    orderTrackingNumber: '',
    storeId: '21749',
    items: [
      {
        productId: 'KX10001',
        quantity: 2,
        itemStatus: 'ReadyForPickup',
        deliveryType: 'bopis',
        estimatedStatus: 'Ready today',
      },
    ],
    payment: {type: 'Credit Card', cardType: 'visa', lastFourDigits: '1111', cardExpiry: '12/29'},
  },
]
