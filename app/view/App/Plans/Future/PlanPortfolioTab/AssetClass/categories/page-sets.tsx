import type { ReactElement } from 'react'

import type { AssetClassInfo } from '@/api/types/plans'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { RemoteImage } from '@/platform/remoteImage'

import { Badge, Percentage } from './Percentage'
import { Disclosures, HistoricalPerformance, HowItWorks } from './plain-pages'
import { StockPortfolio } from './StockPortfolio'
import { WhatsInIt } from './WhatsInIt'

// What explains each class of assets, page by page.

const PICTURE = { width: 80, height: 80 }

const ADVISER =
  'All investments of all users are managed by our investment adviser, which is registered with the U.S. Securities and Exchange Commission (SEC). In your country, Kovafund serves you through its local company.'

export const getFixedIncome = (asset: AssetClassInfo): ReactElement[] => [
  <WhatsInIt
    key="1"
    text="A share of fixed credit: government and company bonds, consumer loans and credit to institutions. Regulated third parties run them, at very low risk."
    picture={null}
    returns={<Percentage value={asset.returnsRange} unit="% annual" />}
    riskLevel={asset.riskLevel}
    hint="This investment protects your capital and pays a fixed daily interest rate throughout your investment period."
    isCapitalGuaranteed
    areReturnsGuaranteed
  />,
  <HowItWorks
    key="2"
    points={[
      'Your money is lent out through regulated partners, who pay a fixed interest.',
      'Interest is added to your plan every day.',
      'Choose a duration of 3 months, 6 months or one year.',
      'When your plan matures, invest again or move the money to your wallet.',
    ]}
  />,
  <HistoricalPerformance key="3" performance={asset.historicalPerformance} />,
]

export const getRealEstate = (asset: AssetClassInfo): ReactElement[] => [
  <WhatsInIt
    key="1"
    text="Rental homes in the United States. We pool the money of many investors to buy, rent out and look after them. You earn from the rent."
    picture={
      <Box alignItems="center" mb="s">
        <RemoteImage source={require('@/assets/images/real-estate.png')} style={PICTURE} />
      </Box>
    }
    returns={<Percentage value={asset.returnsRange} />}
    riskLevel={asset.riskLevel}
    hint="This investment protects your capital and generates consistent cash flow but has some volatility in returns."
    isCapitalGuaranteed
  />,
  <HowItWorks
    key="2"
    points={[
      'Your money goes into the property that we are buying at the time.',
      'Returns start to come in during the first week of each new month.',
      'Choose a duration of 3 months, 6 months or one year.',
      'When your plan matures, invest again or move the money to your wallet.',
    ]}
  />,
  <HistoricalPerformance key="3" performance={asset.historicalPerformance} />,
  <Disclosures
    key="4"
    heading="Safety and Regulatory Disclosures"
    paragraphs={[
      ADVISER,
      'The properties are managed by a licensed real-estate agency, for the adviser and for all users.',
    ]}
  />,
]

export const getStocks = (asset: AssetClassInfo, seePortfolio: () => void): ReactElement[] => [
  <WhatsInIt
    key="1"
    text="20 to 30 stocks, picked for their long-term potential. We track them, report to you and update them every quarter. See the current portfolio:"
    picture={
      <Box flexDirection="row" alignItems="center" justifyContent="center" gap="m" mb="s">
        <RemoteImage source={require('@/assets/images/stocks.png')} style={PICTURE} />
        <Touchable hitSlop={8} onPress={seePortfolio}>
          <Box
            flexDirection="row"
            alignItems="center"
            gap={6}
            height={28}
            px={12}
            borderRadius={22}
            bg="offWhite0003"
          >
            <Text variant="body-12-regular">See all</Text>
            <Icon name="left-arrow-plain" size={10} style={{ transform: [{ scaleX: -1 }] }} />
          </Box>
        </Touchable>
      </Box>
    }
    returns={<Badge>Market Dependent</Badge>}
    riskLevel={asset.riskLevel}
    hint="This investment is likely to go up and down a lot. It is best for long term investors with a strong risk appetite."
  />,
  <StockPortfolio key="2" />,
  <HowItWorks
    key="3"
    points={[
      'Algorithms filter more than 3,000 listed stocks by profitability, valuation and how well each company delivers.',
      'Our investment team filters further, and ranks what is left by brand, profitable growth, management and valuation.',
      'The top 20 to 30 become the portfolio, to be held for the long term.',
    ]}
  />,
  <HistoricalPerformance key="4" performance={asset.historicalPerformance} />,
  <Disclosures
    key="5"
    heading="Regulatory Disclosures"
    paragraphs={[
      ADVISER,
      'The stocks are held by a broker-dealer, who trades them for us through an automated interface.',
    ]}
  />,
]
