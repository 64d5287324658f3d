namespace Tessary.Benchmarks;

/// <summary>A measurement. Every class that implements this is found and run by itself.</summary>
internal interface IBenchmark
{
    void Run(Report report);
}
