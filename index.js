import { brandSetup } from '#brand'
import { brandBootstrap } from './src/host'

brandBootstrap(brandSetup)
