// Clock, world and frame work are static: two tests at once would move each other's time.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]
