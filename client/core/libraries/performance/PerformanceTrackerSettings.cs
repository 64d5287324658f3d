namespace Tessary.Client.Core.Libraries.Performance;

public sealed class PerformanceTrackerSettings
{
    public static PerformanceTrackerSettings? Instance =>
        Stage.Current.Assets.LoadSettings<PerformanceTrackerSettings>("PerformanceTracker/PerformanceTrackerSettings");

    /// <summary>Receives the file of each run; without it the file only stays on the device.</summary>
    public string ServerAddress { get; set; } = "";
}
