// The board has one set-up, one rule book and one tree of listeners for the whole process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
