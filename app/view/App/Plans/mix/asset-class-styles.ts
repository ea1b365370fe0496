import { colors } from '@/components/theme/tokens'

type Look = { color: string; ground: string; picture: number }

const fixedIncome = {
  color: '#BC1058',
  ground: 'rgba(255, 156, 0, 0.1)',
  picture: require('@/assets/images/fixed-income.png'),
}

/** By the name of the class. */
export const ASSET_CLASS_STYLES: Partial<Record<string, Look>> = {
  'Real Estate': {
    color: colors.teal001,
    ground: `${colors.teal001}1A`,
    picture: require('@/assets/images/real-estate.png'),
  },
  Stocks: {
    color: '#866DC5',
    ground: 'rgba(99, 1, 176, 0.1)',
    picture: require('@/assets/images/stocks.png'),
  },
  'Fixed Income': fixedIncome,
  Eurobonds: fixedIncome,
  Commodities: {
    color: '#F07F42',
    ground: 'rgba(34, 55, 241, 0.1)',
    picture: require('@/assets/images/commodities.png'),
  },
  Crypto: {
    color: '#24346A',
    ground: 'rgba(76, 217, 100, 0.1)',
    picture: require('@/assets/images/crypto.png'),
  },
  'Private Equity': {
    color: '#7CB285',
    ground: 'rgba(200, 28, 28, 0.1)',
    picture: require('@/assets/images/private-equity.png'),
  },
}
