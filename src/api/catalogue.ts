/*
 * Reads one category by its id, or the top categories for one or several ids, within a channel.
 * The top categories go through a second repository that checks the body with `isList`, in line
 * with their array result.
 */
import {CATEGORY_API, TOP_CATEGORY_API} from '@/config/urls'
import {AppRepository} from '@/network/AppRepository'
import {isList} from '@/network/bodies'
import type {CategoryRecord} from '@/types/category'

const repository = new AppRepository()
const lists = new AppRepository(isList)

export const getCategory = async (categoryId: string, channel: string) =>
  repository.getResponse<CategoryRecord>(CATEGORY_API(categoryId, channel))

export const getTopCategory = async (categoryIds: string | readonly string[], channel: string) =>
  lists.getResponse<CategoryRecord[]>(TOP_CATEGORY_API(categoryIds, channel))
