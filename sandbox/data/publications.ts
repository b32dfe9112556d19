import {daysFrom} from './clock'
import {picture} from './picture'
import type {PublicationData} from './types'

export const publications = (now: Date): PublicationData[] => [
  {
    id: '7001',
    name: 'Weekly Ad',
    validFrom: daysFrom(now, -2).slice(0, 19),
    validTo: daysFrom(now, 5).slice(0, 19),
    carouselPicture: picture('weekly-ad/placeholder.svg'),
    pdfUrl: picture('weekly-ad/weekly-ad.pdf'),
    categories: [
      {
        name: 'Featured',
        pages: [
          {
            pageNo: 1,
            image2000hUrl: picture('weekly-ad/placeholder.svg'),
            width: 1000,
            height: 1400,
            left: 0,
            top: 0,
            products: [
              {
                id: '9001',
                productId: 'KX10001',
                prePriceText: '',
                priceText: '5.00',
                postPriceText: 'each',
                left: 50,
                top: 100,
                width: 400,
                height: 400,
              },
            ],
          },
        ],
      },
    ],
  },
]
