/*
 * Holds the table that links each amenity field of a store to an icon and, for some, a name. The
 * names and the brand's EBT icon are looked up when the module loads, and the table is then built
 * from them. The order of the entries is the order on the page, so moving a line moves the amenity
 * there too.
 */
import {type Icon, Icons} from '@/assets/icons/Icons'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'

/** `key` is the field of a store's `storeAmenities`. Without a name only the icon is shown. */
export type Amenity = {key: string; icon: Icon; name?: string}

/**
 * This key yields a group of texts, not a single one. The names in it don't always equal the
 * amenity's `key`: `redBox` takes `names.redbox` and `freshProduce` takes `names.fresh`. As the
 * lookup runs once, the table keeps the texts it got at load time.
 */
const names = getLocalizedString('storeAminities')
/**
 * The brand is also read once, at load time, and changes nothing but the icon; key and name are
 * shared.
 */
const ebtIcon = isAppZV() ? Icons.EbtZV : Icons.CreditCard

// biome-ignore format: one line per amenity, in the order shown
export const amenitiesData: Amenity[] = [
  {key: 'wic',                icon: Icons.Wic,                name: names.wic},
  {key: 'waterMachine',       icon: Icons.WaterDrop,          name: names.waterMachine},
  {key: 'tobacco',            icon: Icons.Tobacco,            name: names.tobacco},
  {key: 'ebt',                icon: ebtIcon,                  name: names.ebt},
  {key: 'adultBeverages',     icon: Icons.Liquor,             name: names.adultBeverages},
  {key: 'billPay',            icon: Icons.BillPay,            name: names.billPay},
  {key: 'propane',            icon: Icons.Propane,            name: names.propane},
  {key: 'atm',                icon: Icons.Atm,                name: names.atm},
  {key: 'redBox',             icon: Icons.RedBox,             name: names.redbox},
  {key: 'ice',                icon: Icons.Ice,                name: names.ice},
  {key: 'refrigeratedFrozen', icon: Icons.Refregiratedfrozen, name: names.refrigeratedFrozen},
  {key: 'helium',             icon: Icons.Helium,             name: names.helium},
  {key: 'frozenMeat',         icon: Icons.Meat,               name: names.frozenMeat},
  {key: 'freshProduce',       icon: Icons.Fresh,              name: names.fresh},
  {key: 'bopis',              icon: Icons.Bopis,              name: names.bopis},
  {key: 'sdd',                icon: Icons.Sdd,                name: names.sdd},
  {key: 'freezers',           icon: Icons.Freezers},
  {key: 'moreChoices',        icon: Icons.MoreChoices},
  {key: 'makerloft',          icon: Icons.Makerloft},
  {key: 'munchpoint',         icon: Icons.Munchpoint},
  {key: 'amazonLockers',      icon: Icons.AmazonLockers},
  {key: 'icon',               icon: Icons.IconGreeting},
]
