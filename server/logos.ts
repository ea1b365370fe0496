type Logo = { colour: string; lines: string }

const SHOPS: Record<string, Logo> = {
  books: {
    colour: '#C9528A',
    lines: 'M14 9c-2-2-5-2-8-2v12c3 0 6 0 8 2 2-2 5-2 8-2V7c-3 0-6 0-8 2zv12',
  },
  kettle: { colour: '#2D6CDF', lines: 'M7 10h12v6a5 5 0 0 1-5 5h-2a5 5 0 0 1-5-5zM19 12h3v4h-3' },
  toys: { colour: '#F0824A', lines: 'M8 15h6v6H8zM14 15h6v6h-6zM11 9h6v6h-6z' },
  music: {
    colour: '#574193',
    lines: 'M11 20V9l9-2v11M11 20a2 2 0 1 1-4 0 2 2 0 0 1 4 0zM20 18a2 2 0 1 1-4 0 2 2 0 0 1 4 0z',
  },
}

const COMPANIES: Logo[] = [
  { colour: '#BE1158', lines: 'M20 14a6 6 0 1 1-12 0 6 6 0 0 1 12 0z' },
  { colour: '#0898A0', lines: 'M19 9H9v10h10' },
  { colour: '#F0824A', lines: 'M7 18a7 7 0 0 1 14 0' },
  { colour: '#7457B8', lines: 'M14 7l7 7-7 7-7-7z' },
  { colour: '#14833B', lines: 'M9 8v12M14 12v8M19 16v4' },
  { colour: '#23346B', lines: 'M14 8l7 12H7z' },
]

/** That of a shop, or one that goes by the first letter. */
export function drawLogo(name: string) {
  const { colour, lines } = SHOPS[name] ?? COMPANIES[name.charCodeAt(0) % COMPANIES.length] ?? {}
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 28 28">
    <rect width="28" height="28" rx="4" fill="${colour}" />
    <path d="${lines}" fill="none" stroke="white" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round" />
  </svg>`
}
