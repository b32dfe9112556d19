/*
 * Keeps the faults that have `spoil`, and passes on, for both brands, the rows without `brands`
 * whose names have none of the listed beginnings.
 */
import {rows} from './rows'
import {faults} from './faults'
import {describeUnderBadServer} from './table'
const all: any = Object.assign({}, ...Object.values(rows))
for (const k of Object.keys(faults)) { if (!faults[k].spoil) delete faults[k]; else faults[k].endsFor = undefined }
describeUnderBadServer(Object.fromEntries(Object.entries<any>(all).filter(([n, r]) => !r.brands && !/^(Shopping|Login|SignUp|Welcome|Check|Plp)/.test(n)).map(([n, r]) => [n, {...r, brands: 'both', ...(n == 'MainCategoryScreen' && {open: ['mainCategory']})}])))
