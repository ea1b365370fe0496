import type { Article } from '@/api/types/content'

/** Of an article that lives on the web; its content is then no text but an address. */
export const getWebAddress = ({ content }: Partial<Article>) =>
  content && !Array.isArray(content) && 'url' in content && !('type' in content)
    ? content.url
    : undefined
