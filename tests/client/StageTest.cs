namespace Tessary.Client.Tests;

/// <summary>Gives each test a fresh stage, a recording tracker and the invariant culture.</summary>
public abstract class StageTest : IDisposable
{
    protected StageTest()
    {
        System.Globalization.CultureInfo.CurrentCulture = System.Globalization.CultureInfo.InvariantCulture;
        Tracker = new RecordingTracker();
    }

    protected HeadlessHost Host { get; } = new();

    protected RecordingTracker Tracker { get; }

    public void Dispose() => Host.Dispose();
}
