import { useEffect, useEffectEvent, useState } from 'react'

import { type OnboardingVideo, useGetOnboardingSeries } from '@/api/onboarding-series'
import { firebaseAnalytics } from '@/services/analytics'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { getLastPlayedVideoId, saveVideo } from '@/store/misc/thunks'

import { createStopwatch } from './createStopwatch'

/** Longer series begin with the user's choice. */
const LONGEST_RESUMED_SERIES = 10

/** Which video plays: at first the one that the last visit ended with. */
export function useOnboardingVideos() {
  const { onboardingVideos: videos, ...query } = useGetOnboardingSeries()
  const dispatch = useAppDispatch()
  const lastPlayed = useAppSelector(getLastPlayedVideoId)
  const [resumed] = useState(lastPlayed)
  const [chosen, setChosen] = useState<string>()
  const [stopwatch] = useState(createStopwatch)

  const first = resumed === null ? videos[0]?.title : resumed
  const isResumable = resumed === null || videos.length <= LONGEST_RESUMED_SERIES
  const title = chosen ?? (isResumable ? first : undefined)
  const position = videos.findIndex((video) => video.title === title)
  const current = videos[position]

  const noteStart = (video: OnboardingVideo, previous?: OnboardingVideo) => {
    const watched = (stopwatch.getSeconds() / Number(previous?.displayDuration)) * 100
    const common = { origin_screen_name: 'onboarding series' }
    const share = { video_watch_percent: watched.toFixed(2) }

    dispatch(saveVideo(video.title))
    firebaseAnalytics.logEvent('video_finish', { ...common, ...share, is_visible: true })
    firebaseAnalytics.logEvent('video_start', {
      ...common,
      is_visible: true,
      video_title: video.title,
    })
    firebaseAnalytics.logEvent('watch_onboarding_video', {
      ...common,
      ...share,
      date: String(new Date()),
      ...(previous && { duration: previous.displayDuration, series_title: previous.title }),
    })
    stopwatch.reset()
  }

  const begin = useEffectEvent(() => {
    if (resumed === null && current) noteStart(current)
    stopwatch.start()
  })
  const hasVideos = videos.length > 0
  useEffect(() => {
    if (hasVideos) begin()
  }, [hasVideos])

  const selectVideo = (video: OnboardingVideo) => {
    noteStart(video, current)
    setChosen(video.title)
  }

  return {
    ...query,
    videos,
    current,
    /** Counted from 1; 0 while none plays. */
    position: position + 1,
    selectVideo,
    playNext: () => {
      firebaseAnalytics.logEvent('video_finish')
      const next = videos[position + 1]
      if (next) selectVideo(next)
      stopwatch.reset()
    },
    onPause: stopwatch.toggle,
  }
}
