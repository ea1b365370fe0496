import type { ReactNode } from 'react'

type Props = { when: boolean; children: ReactNode }

/** A page that stays drawn while another covers it. Phones put such a page out of reach themselves. */
export const Reachable = ({ children }: Props) => children
