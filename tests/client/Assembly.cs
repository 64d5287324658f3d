global using Tessary.Platform.Hosting;

// There is one stage at a time.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]
