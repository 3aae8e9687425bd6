using Xunit.v3;
using Xunit.Sdk;

// The engine is one running game; two tests can't share it.
[assembly: Parallelization(Mode = ParallelMode.None)]
