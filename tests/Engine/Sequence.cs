// The engine is one for the whole process, so its tests run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
