import { useQuery } from '@tanstack/react-query'

import { withStatus } from '@/api/cache/withStatus'
import { getConfigSetting } from '@/api/newer/config'
import type { IntroVideoRow } from '@/api/types/wire'

const getOnboardingSeries = () => getConfigSetting('intro', 'platform', 'mobile')

const extractOnboardingSeries = (rows: IntroVideoRow[]) =>
  rows.map((row) => ({
    title: row.title,
    /** In seconds. */
    displayDuration: row.display_duration,
    thumbnailUrl: row.thumbnail_url,
    url: row.url,
  }))

export type OnboardingVideo = ReturnType<typeof extractOnboardingSeries>[number]

const NO_VIDEOS: OnboardingVideo[] = []

/** The videos that show new users around the app. */
export function useGetOnboardingSeries() {
  const query = useQuery({
    queryKey: ['onboarding-series'],
    queryFn: getOnboardingSeries,
    select: extractOnboardingSeries,
  })
  return { ...withStatus(query), onboardingVideos: query.data ?? NO_VIDEOS }
}
