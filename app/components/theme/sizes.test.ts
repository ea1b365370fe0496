test.each([
  [375, 812, { width: 16, height: 30, whole: 375 }],
  [320, 568, { width: 15, height: 22.5, whole: 320 }],
  [359, 812, { width: 16.5, height: 32.5, whole: 359 }],
  [392.7, 812, { width: 17, height: 30, whole: 393 }],
])('sizes on a window of %d by %d', (width, height, expected) => {
  jest.isolateModules(() => {
    const { Dimensions }: typeof import('react-native') = require('react-native')
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 })
    const theme: typeof import('./index') = require('./index')

    expect({
      width: theme.getComputedWidth(16),
      height: theme.getComputedHeight(30),
      whole: theme.screenWidth,
    }).toEqual(expected)
  })
})
