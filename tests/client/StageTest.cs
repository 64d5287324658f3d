namespace Tessary.Client.Tests;

/// <summary>
/// Gives each test a fresh stage and a recording tracker. Make what needs the stage in the constructor:
/// the field initializers of a derived class run before it exists.
/// </summary>
public abstract class StageTest : IDisposable
{
    protected StageTest() => Tracker = new RecordingTracker();

    protected HeadlessHost Host { get; } = new();

    protected RecordingTracker Tracker { get; }

    public void Dispose() => Host.Dispose();
}
