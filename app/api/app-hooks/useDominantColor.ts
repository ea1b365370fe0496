import { useQuery } from '@tanstack/react-query'

import { pictureColor } from '@/platform/pictureColor'

/** A picture's colour, once it is known, and one to write on it with: until then the fallback. */
export function useDominantColor(uri: string, fallback: string) {
  const { data: dominantColor } = useQuery({
    queryKey: ['pictureColor', uri],
    queryFn: () => pictureColor(uri),
    enabled: uri !== '',
    staleTime: Infinity,
    retry: false,
  })
  return { dominantColor, invertedColor: dominantColor ? readableOn(dominantColor) : fallback }
}

/** Goes by how bright the eye finds red, green and blue. */
function readableOn(color: string) {
  const value = parseInt(color.slice(1), 16)
  const brightness = 0.299 * (value >> 16) + 0.587 * ((value >> 8) & 255) + 0.114 * (value & 255)
  return brightness > 120 ? '#000' : '#FFF'
}
