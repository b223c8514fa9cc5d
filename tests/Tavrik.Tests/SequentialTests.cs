// The board uses process-wide state (set-up, rules, listeners), so its tests can't run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
