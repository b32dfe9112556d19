/*
 * Deletes from the shared `faults` object each entry without a `spoil` function, sets
 * `sparesOwnCall` on those that remain, and passes eight chosen screens to
 * `describeUnderBadServer`.
 */
import {rows} from './rows'
import {faults} from './faults'
import {describeUnderBadServer} from './table'
const all: any = Object.assign({}, ...Object.values(rows))
for (const k of Object.keys(faults)) { if (!faults[k].spoil) delete faults[k]; else faults[k].endsFor = undefined };for (const f of Object.values(faults)) f.sparesOwnCall = true
const {HomeScreen, LandingScreen, ProductDetailScreen, CouponDetailScreen, ProductListScreen, SearchPlpScreen, ScanProductScreen, MainCategoryScreen} = all
describeUnderBadServer({HomeScreen, LandingScreen, ProductDetailScreen, CouponDetailScreen, ProductListScreen, SearchPlpScreen, ScanProductScreen, MainCategoryScreen})
