namespace Tessary.Client.Core.Libraries.Performance;

/// <summary>Measures named stretches of work.</summary>
public interface IPerformanceTrackerService
{
    /// <summary>A stopwatch that is already running. Callable from the worker thread too.</summary>
    IPerformanceStopwatch CreateStopwatch(string label);

    /// <summary>Reports what was measured.</summary>
    void Finish();
}
