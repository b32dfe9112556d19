/**
 * Gives each query a distinct name, spelled exactly like its key, so two queries named from here
 * can't collide by accident.
 */
export const QueryKeys = {
  WeeklyAdData: 'WeeklyAdData',
  AnnouncementData: 'AnnouncementData',
  RelatedCouponCarousel: 'RelatedCouponCarousel',
  BestSellingProductCarousal: 'BestSellingProductCarousal',
  WeeklyDetailsAdData: 'WeeklyDetailsAdData',
  PDP: 'PDP',
  CodeScanResult: 'CodeScanResult',
  RelatedCoupons: 'RelatedCoupons',
  ScanHistoryProducts: 'ScanHistoryProducts',
  ScanHistoryCoupons: 'ScanHistoryCoupons',
} as const
