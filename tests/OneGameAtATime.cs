// One process runs one game at a time, so no two tests may overlap.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
