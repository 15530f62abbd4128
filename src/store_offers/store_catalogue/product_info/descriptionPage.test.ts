import { descriptionPage } from './ProductDescription'

test.each([
  ['none are listed', undefined, 'iframe{display:none}'],
  ['others are', ['video'], 'video{display:none}'],
  ['what is listed is no tag', ['</style><script>alert(1)</script>'], "frame-src 'none'"],
])(
  'no frame of a description is filled and no setting becomes markup, where %s',
  (_case, ignored, expected) => {
    const page = descriptionPage('<p>Café</p><iframe src="https://outro.example"></iframe>', ignored)
    expect(page).toContain("frame-src 'none'")
    expect(page).toContain(expected)
    expect(page).not.toContain('<script>')
  },
)
