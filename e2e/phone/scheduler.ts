import { performance } from 'node:perf_hooks'

type Job = (late: boolean) => unknown
type Task = { job: Job | null }

function run(task: Task) {
  while (task.job) {
    const more = [task.job].map((job) => {
      task.job = null
      return job(false)
    })[0]
    if (typeof more === 'function') task.job = more as Job
  }
}

/** A fake of the native scheduler. With the script side's own one, promises would never settle. */
export const scheduler = {
  unstable_scheduleCallback: (_priority: number, job: Job): Task => {
    const task = { job }
    setImmediate(run, task)
    return task
  },
  unstable_cancelCallback: (task: Task) => {
    task.job = null
  },
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => undefined,
  unstable_now: () => performance.now(),
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
}
