namespace Tessary.Benchmarks;

/// <summary>A measurement. The program finds and runs all classes that implement this interface.</summary>
internal interface IBenchmark
{
    void Run(Report report);
}
