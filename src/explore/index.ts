export { Explore } from './entry/Explore'
export { ProductDetail } from './entry/ProductDetail'
export { ProductFeed } from './entry/ProductFeed'
export { GuidedTinderSwiper } from './game/GuidedTinderSwiper'
