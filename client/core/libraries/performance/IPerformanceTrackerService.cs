namespace Tessary.Client.Core.Libraries.Performance;

/// <summary>Measures how long parts of the program take.</summary>
public interface IPerformanceTrackerService
{
    /// <summary>Creates a stopwatch and starts it. Can also be called from the worker thread.</summary>
    IPerformanceStopwatch CreateStopwatch(string label);

    /// <summary>Reports the measured times.</summary>
    void Finish();
}
