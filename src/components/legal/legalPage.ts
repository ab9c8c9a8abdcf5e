/** The page around a legal text, which the server sends as a piece of HTML. */
export const legalPage = (text: string, language: string): string => `<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=0.8">
    <base target="_blank">
    <style>
      body { font-family: Arial, sans-serif; margin: 8px; }
      p { text-align: justify; margin: 0 0 10px; }
      a { color: blue; text-decoration: underline; }
    </style>
  </head>
  <body>${text}</body>
</html>`;
