import { fastStore } from '@/platform/fastStore'

const notes = fastStore.open('followed-links')

/**
 * The last run was reloaded by somebody who had followed its links. Android holds on to the latest of
 * them, and reports it to this run as if it were new.
 */
export const hasFollowedLinks = notes.getText('reload') === 'followed'
notes.set('reload', '')

/** For the run after a reload. */
export const noteFollowedLinks = () => notes.set('reload', 'followed')
