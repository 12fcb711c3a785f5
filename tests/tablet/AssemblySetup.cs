using Xunit.Sdk;
using Xunit.v3;

// stage, settings and log are process-wide
[assembly: Parallelization(Mode = ParallelMode.None)]
