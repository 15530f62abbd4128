let passed = 0

/** Lets a block take its next press, without waiting for it. */
export function passASecond() {
  passed += 1001
  jest.spyOn(performance, 'now').mockImplementation(() => Date.now() + passed)
}
