using Xunit;

// The engine is one running game; two tests can't share it.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
