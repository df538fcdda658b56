/** What a path takes and what its reply holds in `data`. */
export interface Call<Fields = object, Data = object> {
  fields: Fields
  data: Data
}

/** `status` and `errmsg` come from older paths alone. */
export interface ServerReply<Data = unknown> {
  code: number
  msg?: string
  data: Data
  status?: number
  errmsg?: string
}

/** Either may be missing: then there are no items, or nobody counts them. */
export interface PagedList<Item> {
  list?: Item[]
  total?: number
}

/** `page` counts from 1; `page_number` is the size of a page. */
export interface PageFields {
  page: number
  page_number?: number
}
