import { useRef, useState } from 'react'

import { useValidateUsernameMutation } from '@/api/queries/user'
import type { SearchedUser } from '@/api/types/people'
import { extractErrorMessage } from '@/services/helpers'
import { useAppSelector } from '@/store/hooks'

type Answer = { text: string; member?: SearchedUser; error?: string }

/** Finds who belongs to the text of a field. An answer counts only for the text it was asked for. */
export function useMemberLookup(text: string) {
  const { mutateAsync } = useValidateUsernameMutation()
  const ownId = useAppSelector(({ user }) => user.user?.id)
  const [answer, setAnswer] = useState<Answer>()
  const [hasFound, setHasFound] = useState(false)
  const asked = useRef<{ text: string; answer: Promise<Answer> }>(undefined)

  const ask = async (): Promise<Answer> => {
    try {
      const found = await mutateAsync(text)
      if (!found.taken) return { text, error: 'The username or email you entered is incorrect' }
      return found.user.id === ownId
        ? { text, error: 'You cannot send money to yourself' }
        : { text, member: found.user }
    } catch (error) {
      return {
        text,
        error:
          extractErrorMessage(error) ?? "We couldn't find any user with such username or email",
      }
    }
  }

  /** Leaving the field and pressing the button ask together: one question answers both. */
  const find = async () => {
    if (asked.current?.text !== text) asked.current = { text, answer: ask() }
    const question = asked.current
    const found = await question.answer

    // An answer that comes late must not hide the one for the text that stands there now.
    if (asked.current === question) {
      setAnswer(found)
      if (found.member) setHasFound(true)
      else asked.current = undefined
    }
    return found.member
  }

  const { member, error } = answer?.text === text ? answer : {}
  /** Somebody was found before, but nobody is now. */
  const isLost = hasFound && (text === '' || error !== undefined)
  return { member, error, isLost, find }
}
