/*
 * Wraps the category page as a screen that takes no params.
 */
import {ExploreCouponCategoriesComponent} from './categories/ExploreCouponCategoriesComponent'

export const ExploreCouponCategories = () => <ExploreCouponCategoriesComponent />
