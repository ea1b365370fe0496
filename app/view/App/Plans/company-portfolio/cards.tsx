import type { ComponentProps } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { PortfolioCard } from '@/components/plan-cards/PortfolioCard'
import { Bleed } from '@/components/primitives'
import { type ColorToken, colors, radii, textVariants } from '@/components/theme/tokens'

type FigureProps = Pick<ComponentProps<typeof PortfolioCard>, 'heading' | 'value' | 'level'> & {
  color?: ColorToken
}

/** Two of them share a row. */
export const Figure = ({ color = 'neutral-dark-mode', ...props }: FigureProps) => (
  <PortfolioCard
    type="large"
    cardStyle={styles.card}
    textStyle={[styles.figure, { color: colors[color] }]}
    {...props}
  />
)

/** Of gains and losses. */
export const colorOf = (percentage: number | string) => (Number(percentage) < 0 ? 'red' : 'green')

type YearsProps = { years: { year: number | string; percentage: number | string }[] }

/** Reaches the edges of the screen, where the row goes on. */
export const YearlyReturns = ({ years }: YearsProps) => (
  <Bleed horizontal="m">
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.years}
    >
      {years.map(({ year, percentage }) => (
        <PortfolioCard
          key={year}
          heading={String(year)}
          value={`${percentage}%`}
          cardStyle={[styles.card, styles.year]}
          textStyle={[styles.yearFigure, { color: colors[colorOf(percentage)] }]}
        />
      ))}
    </ScrollView>
  </Bleed>
)

const styles = StyleSheet.create({
  card: {
    flex: 1,
    // Keeps the figures level where a heading takes two lines.
    justifyContent: 'space-between',
    width: 'auto',
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: radii.l,
    backgroundColor: colors.grey1,
  },
  figure: textVariants['header-h1-24-bold'],
  years: { flexGrow: 1, gap: 8, paddingHorizontal: 16 },
  year: { flexBasis: 'auto', minWidth: 96 },
  yearFigure: textVariants['header-h3-18-reg'],
})
