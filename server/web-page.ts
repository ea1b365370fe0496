import { html } from 'hono/html'

/** What the app shows in a web view. */
export const webPage = (title: string, content: ReturnType<typeof html>) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>${title}</title>
        <style>
          body {
            margin: 48px 24px;
            font: 17px/1.5 system-ui;
            text-align: center;
          }
          button {
            display: block;
            width: 100%;
            margin-top: 16px;
            padding: 16px;
            font: inherit;
          }
        </style>
      </head>
      <body>
        <h1>${title}</h1>
        ${content}
      </body>
    </html>`

const TITLES: Record<string, string> = {
  '': 'The website',
  faq: 'Frequently asked questions',
  ref: 'Invitation',
  feed: 'Article',
}

/** Stands for any page of the service's website: "terms-of-use" is "Terms of use". */
export function websitePage(name: string) {
  const words = name.replaceAll('-', ' ')
  const title = TITLES[name] ?? words.charAt(0).toUpperCase() + words.slice(1)
  return webPage(title, html`<p>Here the service’s own website would open.</p>`)
}
