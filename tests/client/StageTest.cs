namespace Tessary.Client.Tests;

/// <summary>
/// Gives each test a new stage and a recording tracker. Create objects that need the stage in the test class's constructor,
/// because its field initializers run before the stage exists.
/// </summary>
public abstract class StageTest : IDisposable
{
    protected StageTest() => Tracker = new RecordingTracker();

    protected HeadlessHost Host { get; } = new();

    protected RecordingTracker Tracker { get; }

    public void Dispose() => Host.Dispose();
}
