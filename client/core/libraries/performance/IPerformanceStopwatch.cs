namespace Tessary.Client.Core.Libraries.Performance;

/// <summary>Disposing a stopwatch ends it.</summary>
public interface IPerformanceStopwatch : IDisposable
{
    void End();

    /// <summary>Whole milliseconds from start to end; 0 while it runs.</summary>
    int Duration();
}
