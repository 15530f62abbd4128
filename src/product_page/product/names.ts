/** The delivery message that marks a product as sold out. */
export const OUT_OF_STOCK = 'Produto sem estoque.'

/** The cookie with the customer's postal code, and the one that tells whether it is that of a saved address. */
export const CEP_COOKIE = 'persistentCep'
export const SELECTED_FROM_ADDRESSES = 'SELECTED_FROM_ADDRESSES'

/** Where a book author's information is published, and the shelf of the author's other books. */
export const BOOK_AUTHOR_INFO_POSITION = 'contenttop1'
export const BOOK_AUTHOR_PLACEMENT = 'book_author_placement'

/** The recommendation that sells a second product together with the page's own. */
export const PLACEMENT_TYPE_VIP = 'item_page.combo_vip'
